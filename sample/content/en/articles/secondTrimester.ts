import { picture } from '../../picture';
import type { Article } from '../../types';

const categories = ['2536401'];

export const secondTrimester: readonly Article[] = [
  {
    id: '2017',
    categories,
    title: 'Your baby from week 14 to week 27',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-11-17T08:45:00Z',
    image: 'growing.webp',
    relatedArticles: ['2003', '2010', '2018'],
    sources: [
      'birmingham-movements',
      'nhs-pre-eclampsia',
      'cdc-warning-signs',
      'nhs-rhesus',
      'nhs-chickenpox',
    ],
    checkedOn: '2026-12-24',
    keywords: `
      second trimester, pregnant pee pain, pregnant fever, second trimester fever,
      second trimester fall, pregnant fall, I fall, accident, hit belly, fall belly,
      pregnant chickenpox, pregnant
    `,
    body: `<p>For many women these are the easiest weeks: less sickness, more energy, a bump that isn't heavy yet.</p>
      <h2>When to call</h2>
      <p><strong>Call the emergency number of your country</strong> if you soak a large pad within an hour, if you faint, if you have chest pain, or
      if you are short of breath even when you sit still.</p>
      <p><strong>Call your midwife or the maternity ward straight away, day or night,</strong> if</p>
      <ul>
        <li>you have had a fall, a blow to your tummy or a car accident, even if you feel well. If your blood group is rhesus negative, say so: you
        need an injection within 72 hours.</li>
        <li>you lose blood or fluid from your vagina</li>
        <li>your tummy keeps tightening at regular intervals, or hurts without a break</li>
        <li>your baby moves less, from week 24 on</li>
        <li>you have a temperature of 38 °C (100.4 °F) or more</li>
        <li>you have a bad headache or see spots</li>
        <li>one of your legs is painful, warm or swollen, in the calf, thigh or groin</li>
      </ul>
      <p>Call today if it burns when you pee, if you have felt no movement at all by week 24, or if you have been near somebody with chickenpox and
      may never have had it yourself.</p>
      <h2>Week by week</h2>
      <table>
        <tr><th>Week</th><th>About as long as</th><th>What's new</th></tr>
        <tr><td>14</td><td>a lemon</td><td>Pulling faces, sucking a thumb</td></tr>
        <tr><td>18</td><td>a sweet pepper</td><td>The ears are in place</td></tr>
        <tr><td>20</td><td>a banana</td><td>Hair, eyebrows, and a creamy coat that protects the skin</td></tr>
        <tr><td>24</td><td>a corn cob</td><td>Waking and sleeping at set times</td></tr>
        <tr><td>27</td><td>a cauliflower</td><td>The eyes open</td></tr>
      </table>
      <h2>What you may notice</h2>
      <ul>
        <li>A first fluttering, some time between weeks 16 and 24</li>
        <li>A sharp tug at the side of your bump when you get up quickly: the ligaments around your womb are stretching</li>
        <li>A tummy that goes hard for a moment and soft again, without any pain</li>
      </ul>
      <h2>Worth doing now</h2>
      <p>Book the halfway scan, if you want it. Start training your pelvic floor. Look for an antenatal class, because they fill up. And if you fancy
      a trip, this is the best time for most women, with your notes in your bag.</p>
      <h2>If you don't feel like a mother yet</h2>
      <p>Some women talk to their bump from the start. Others need to see the baby first, or longer than that. Love isn't late just because it takes
      its time.</p>`,
  },
  {
    id: '2003',
    categories,
    title: 'The first kicks',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-10-02T08:00:00Z',
    image: 'butterfly.webp',
    relatedArticles: ['2013', '2017'],
    sources: ['birmingham-movements', 'karolinska-movements'],
    checkedOn: '2026-12-24',
    keywords: 'first kicks, when move, pregnant when move, second trimester move, pregnant',
    body: `<p>Like bubbles, like a butterfly, like a thumb tapping from inside: most women first feel their baby move between weeks 16 and 24. With a
      first baby it is often around week 20, with later ones a little sooner.</p>
      <p><strong>If you have felt nothing by week 24, call your midwife or doctor today.</strong> Somebody will listen to the heartbeat. Nearly always
      everything is fine, and you were still right to ask.</p>
      <h2>Why it can take longer</h2>
      <ul>
        <li>Your placenta is at the front and softens the kicks like a cushion.</li>
        <li>You are on your feet all day, and that rocks your baby to sleep.</li>
        <li>It's your first time, and you take it for wind.</li>
      </ul>
      <h2>How to catch it</h2>
      <p>Lie on your side in the evening, rest a hand low on your tummy, and wait for a quarter of an hour. Many babies wake up as soon as you lie
      down.</p>
      <p>You don't need a heartbeat monitor for home. It can pick up your own pulse, and reassure you at the very moment when you should be
      calling.</p>
      <h2>When can other people feel it?</h2>
      <p>Usually some weeks after you do. And who touches your bump is up to you, every time, family included.</p>
      <blockquote>I was on the bus. I said "oh" out loud, and nobody knew why.</blockquote>
      <h2>What comes next</h2>
      <p>In the first weeks you may feel your baby on some days and not on others, and that is normal. <strong>From week 24 on you should feel
      movements every day. If your baby moves less, or not at all, call the maternity ward straight away, at night too.</strong> Little by little
      there will be a pattern: certain times for kicking, certain times for sleep. Get to know it.</p>`,
  },
  {
    id: '2010',
    categories,
    title: 'What your baby hears',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-08-14T15:30:00Z',
    image: 'music.webp',
    sources: ['cdc-noise'],
    checkedOn: '2026-12-24',
    keywords: 'baby hears, pregnant',
    body: `<p>Your voice, above all. From about week 23 your baby reacts to sounds, and newborns turn towards their mother's voice rather than a
      stranger's. They have been listening for months.</p>
      <h2>It's never quiet in there</h2>
      <p>Your heart beats, your blood rushes, your stomach rumbles. Voices from outside arrive as if through a wall, the low notes better than the
      high ones. That is why many newborns sleep well to a steady hum, and wake up when it stops.</p>
      ${picture('headphones.webp', 'Headphones and a note of music')}
      <h2>You don't need a programme</h2>
      <ul>
        <li>Talk about whatever you are doing, in the language that comes most naturally.</li>
        <li>Sing one song often. After the birth it may calm your baby, because it's an old friend.</li>
        <li>Let other people talk to your bump: a partner, a grandmother, a big brother.</li>
      </ul>
      <p>Headphones on your tummy can't do anything that your voice doesn't do better.</p>
      <h2>Two languages, or three</h2>
      <p>Babies learn the rhythm of your language before they are born. If there is more than one at home, use them all. Nobody gets confused, and
      later they will have both.</p>
      <h2>Can it be too loud?</h2>
      <p>One concert or noisy wedding is unlikely to do harm, but keep away from the loudspeakers. If you work for hours a day in a place where people
      have to shout, tell your employer that you are pregnant and ask to be moved. Ear protection helps your ears, not your baby's.</p>
      <h2>If your baby doesn't seem to react</h2>
      <p>Some babies jump when a door slams, others sleep through anything. That tells you nothing about their hearing, which is tested after the
      birth.</p>
      <h2>If you don't feel like talking</h2>
      <p>Then don't. Your baby hears you on the phone, at the baker's, and when you swear at the washing machine.</p>`,
  },
  {
    id: '2011',
    categories,
    title: 'The halfway scan',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-07-22T10:00:00Z',
    image: 'second-scan.webp',
    relatedArticles: ['2012', '2008'],
    sources: ['cambridge-ultrasound'],
    checkedOn: '2026-12-24',
    keywords: 'halfway scan, second trimester scan, pregnant',
    body: `<p>Between weeks 18 and 21 a sonographer looks at your baby from head to toe: brain, heart, spine, kidneys, hands and feet. The scan also
      shows where the placenta lies. It is offered to everyone, and you can say no.</p>
      <h2>What it can find, and what it can't</h2>
      <p>Most scans show nothing unusual. They pick up many heart and spine conditions, but not all of them, and they say nothing about who your child
      will be. A good scan is good news, not a guarantee.</p>
      <h2>Good to know beforehand</h2>
      <ul>
        <li>It takes about half an hour. If your baby is lying awkwardly, you may be sent for a walk and scanned again.</li>
        <li>If you don't want to know the sex, say so at the start.</li>
        <li>It can get long for small children. Leave them with someone if you can.</li>
      </ul>
      <h2>If the placenta is low</h2>
      <p>That is common at this stage. As the womb grows, it usually carries the placenta up with it. You will be offered another scan at about week
      32. Until then, <strong>call the maternity ward straight away if you bleed.</strong></p>
      <h2>If something is found</h2>
      <p>You will be referred to a specialist, usually within a few days. Write down what you are told, or ask to record it, because hardly anyone
      remembers well in a moment like that. Good questions are:</p>
      <ol>
        <li>How sure are you?</li>
        <li>What would it mean for my child's life?</li>
        <li>What other tests are there, and what are the risks?</li>
        <li>Can I talk to parents whose child has this?</li>
      </ol>
      <p>Whatever you decide, you have a right to kind and respectful care.</p>`,
  },
  {
    id: '2012',
    categories,
    title:
      "Tests before birth: what they can tell you about your baby, what they can't, and how to decide whether you want to know",
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-06-03T09:00:00Z',
    image: 'choice.webp',
    relatedArticles: ['2008', '2011'],
    sources: ['wales-screening'],
    checkedOn: '2026-12-24',
    keywords: 'Down syndrome, pregnant',
    body: `<p>You may be offered tests that show how likely your baby is to have a condition such as Down's syndrome. Each of them is your choice. You
      can have them all, or none, and be just as good a mother.</p>
      <h2>Two kinds of test</h2>
      <table>
        <tr><th>Kind</th><th>How</th><th>What it tells you</th></tr>
        <tr><td>Screening</td><td>A scan and a blood test, weeks 10 to 14</td><td>How likely it is</td></tr>
        <tr><td>Diagnosis</td><td>A fine needle takes a little fluid or placenta, from week 11</td><td>Yes or no</td></tr>
      </table>
      <p>Screening can't harm your baby. Diagnosis leads to a miscarriage in fewer than one in two hundred women, and in about one in a hundred with
      twins. That is why it is only offered when screening, or your family history, gives a reason.</p>
      <h2>How to read the number</h2>
      <p>"One in a hundred" means that of a hundred women with this result, ninety-nine have a baby without the condition. Ask for your result in this
      form. "A higher chance" often sounds like far more than it is.</p>
      <h2>Questions that help you decide</h2>
      <ul>
        <li>What would I do if I knew?</li>
        <li>Would it help me to prepare?</li>
        <li>Can I live with not knowing? And could I live with a "maybe"?</li>
      </ul>
      <h2>If the answer is yes</h2>
      <p>You have time. Some parents prepare for a child with this condition, some end the pregnancy, some think about adoption. Before you decide,
      try to meet a family who live with it: an afternoon with them tells you more than any leaflet. You should get the same good care whichever way
      you go.</p>
      <p>Talk to someone who won't decide for you. If a partner or relative is putting pressure on you, ask to see your midwife alone. She can arrange
      that without giving a reason.</p>`,
  },
];
