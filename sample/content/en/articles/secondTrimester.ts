import { picture } from '../../picture';
import type { Article } from '../../types';

const categories = ['2536401'];

export const secondTrimester: readonly Article[] = [
  {
    id: '2017',
    categories,
    title: 'Your baby from week 14 to week 27',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-11-17T08:45:00Z',
    image: 'growing.webp',
    relatedArticles: ['2003', '2010', '2018'],
    body: `<p>These are the weeks in which your baby grows from the length of a lemon to that of a cauliflower, learns to hear, and lets you know that
      it is there. For many women they are also the easiest ones: less sick, more awake, the belly still light.</p>
      <table>
        <tr><th>Week</th><th>As long as</th><th>What is new</th></tr>
        <tr><td>14</td><td>a lemon</td><td>It makes faces and sucks its thumb</td></tr>
        <tr><td>18</td><td>a sweet pepper</td><td>The ears stand in their place</td></tr>
        <tr><td>20</td><td>a banana</td><td>Hair, eyebrows and a layer of white cream on the skin</td></tr>
        <tr><td>24</td><td>a corn cob</td><td>It wakes and sleeps at its own hours</td></tr>
        <tr><td>27</td><td>a cauliflower</td><td>The eyes open</td></tr>
      </table>
      <h2>What you may notice</h2>
      <ul>
        <li>A first fluttering, somewhere between weeks 16 and 24</li>
        <li>A pull at the sides of your belly when you get up quickly: the bands that hold the womb are stretching</li>
        <li>A belly that turns hard for a moment and soft again, without pain</li>
      </ul>
      <h2>What is worth doing now</h2>
      <p>Have the scan halfway, if you want it. Begin to train your pelvic floor. Find out about a course for the birth, because they fill up. And if
      you would like to go away once more: for most women this is the best time, with the notes in the bag.</p>
      <h2>When to call</h2>
      <p>Call your midwife if your belly hardens again and again at regular times, if water runs from your vagina, if you bleed, if it burns when you
      pee, or if you have felt no movement at all by week 24.</p>
      <h2>If you haven't begun to feel like a mother</h2>
      <p>Some women talk to their belly from the first week. Others wait until they have seen the baby, or longer. Love isn't late when it takes its
      time.</p>`,
  },
  {
    id: '2003',
    categories,
    title: 'The first kicks',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-10-02T08:00:00Z',
    image: 'butterfly.webp',
    relatedArticles: ['2013', '2017'],
    body: `<p>Like bubbles, like a butterfly, like a thumb tapping from inside: most women feel their baby for the first time between weeks 16 and 24.
      With a first baby it is often around week 20, with later ones some weeks earlier.</p>
      <p><strong>If you have felt nothing by week 24, call your midwife.</strong> She will listen to the heartbeat. Mostly all is well, and it is
      always right to ask.</p>
      <h2>Why some feel it late</h2>
      <ul>
        <li>The placenta lies at the front and takes the blows like a cushion.</li>
        <li>You are on your feet all day, and your baby is rocked to sleep.</li>
        <li>It is your first time, and you take it for your stomach.</li>
      </ul>
      <h2>How to notice it</h2>
      <p>Lie down on your side in the evening, put a hand low on your belly, and wait for a quarter of an hour. Many babies are lively when you have
      come to rest. There is no need for a device that listens to the heart at home: it can find your own pulse and calm you when you should call.</p>
      <h2>For everybody else</h2>
      <p>From outside, others can feel the kicks some weeks later than you, often after week 24. Who may touch your belly is your decision, every
      time, also with family.</p>
      <blockquote>I was on the bus. I said "oh" out loud, and nobody knew why.</blockquote>
      <p>In the beginning there are days with much and days with little. From about week 28 your baby has habits of its own, and then a change
      matters. Learn them; they are the best sign that your baby is well.</p>`,
  },
  {
    id: '2010',
    categories,
    title: 'What your baby hears',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-08-14T15:30:00Z',
    image: 'music.webp',
    body: `<p>Your voice, above all. From about week 23 your baby reacts to sounds, and it knows your voice when it is born: newborn babies turn their
      heads to it among others.</p>
      <h2>It is never quiet in there</h2>
      <p>Your heart beats, your blood rushes, your stomach rumbles. Voices from outside come through as if from the next room, the deep tones better
      than the high ones. That is why many babies sleep well with a steady hum, and wake when it stops.</p>
      ${picture('headphones.webp', 'Headphones and a few notes of music')}
      <h2>You don't need a programme</h2>
      <ul>
        <li>Talk about what you are doing, in the language that you speak with yourself.</li>
        <li>Sing one song often. After the birth it can calm your baby, because it is an old friend.</li>
        <li>Let others talk to your belly, too: a partner, a grandmother, a big brother.</li>
      </ul>
      <p>Headphones on the belly do nothing that your voice doesn't do better.</p>
      <h2>Two languages, or three</h2>
      <p>Babies can tell before they are born whether somebody speaks the language that they know. If you have more than one at home, use them all.
      Nobody gets confused, and it begins to sound like family.</p>
      <h2>Can it be too loud?</h2>
      <p>A concert or a loud wedding does no harm. If you work in noise for hours each day, so loud that people have to shout, tell your employer that
      you are pregnant and ask for another place. Hearing protection helps your ears, but not your baby's.</p>
      <h2>If you don't feel like talking</h2>
      <p>Then don't. Your baby hears you when you are on the phone, when you order bread, and when you swear at the washing machine.</p>`,
  },
  {
    id: '2011',
    categories,
    title: 'The scan halfway',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-07-22T10:00:00Z',
    image: 'second-scan.webp',
    relatedArticles: ['2012', '2008'],
    body: `<p>Between weeks 18 and 21 someone looks at your baby from head to toe: brain, heart, spine, kidneys, hands and feet. The scan also shows
      where the placenta lies. It is offered to everybody, and you may say no.</p>
      <h2>What it can find, and what it can't</h2>
      <p>Most scans show nothing unusual. They find many heart and spine conditions, but not all, and nothing of how your child will think, feel or
      be. A good scan is good news, not a promise.</p>
      <h2>Good to know before</h2>
      <ul>
        <li>It takes about half an hour. If your baby lies badly, you may be sent for a walk and looked at again.</li>
        <li>If you don't want to know whether it is a girl or a boy, say so at the start.</li>
        <li>Children get bored and parents get tense. If you can, leave the big ones with somebody.</li>
      </ul>
      <h2>If the placenta lies low</h2>
      <p>That is common at this point. The womb grows upwards and takes the placenta with it, so most have moved by the end. You will have another
      scan at about week 32. Until then: if you bleed, call at once.</p>
      <h2>If something is found</h2>
      <p>You will be sent to a specialist, usually within a few days. Write down what you are told, or ask to record it: nobody remembers well in such
      a moment. Good questions are:</p>
      <ol>
        <li>How sure is it?</li>
        <li>What would it mean for my child's life?</li>
        <li>Which tests could tell more, and what are their risks?</li>
        <li>Whom can I talk to who has a child with this?</li>
      </ol>
      <p>Whatever you decide afterwards, you have a right to care without reproach.</p>`,
  },
  {
    id: '2012',
    categories,
    title: "Tests before birth: what they can tell you about your baby, what they can't, and how to decide whether you want to know",
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-06-03T09:00:00Z',
    image: 'choice.webp',
    relatedArticles: ['2008', '2011'],
    body: `<p>You may be offered tests that say how likely it is that your baby has a condition such as Down's syndrome. All of them are your choice.
      You can take every one, or none, and be just as good a mother.</p>
      <h2>Two kinds of tests</h2>
      <table>
        <tr><th>Kind</th><th>How</th><th>What it tells</th></tr>
        <tr><td>First look</td><td>A scan and your blood, weeks 10 to 14</td><td>How likely it is</td></tr>
        <tr><td>Certain answer</td><td>A thin needle into the placenta or the water around the baby, from week 11</td><td>Yes or no</td></tr>
      </table>
      <p>The first kind does no harm. The second leads to a miscarriage in fewer than one in two hundred women, so it is only offered when the first
      one gives a reason, or your family's history does.</p>
      <h2>How to read a number</h2>
      <p>"One in a hundred" means: of a hundred women with this result, ninety-nine have a baby without the condition. Ask for the number in that
      form. "A higher chance" sounds like much more than it often is.</p>
      <h2>Questions that help to decide</h2>
      <ul>
        <li>What would I do if I knew?</li>
        <li>Would it help me to prepare?</li>
        <li>How do I live with not knowing? And how would I live with a "maybe"?</li>
      </ul>
      <h2>If the answer is yes</h2>
      <p>You then have time, and three ways: to prepare for a child with this condition, to end the pregnancy, or to let another family raise the
      child. Before you decide, meet someone who lives with it. Parents' groups are glad to talk, and leaflets can't do what an afternoon with a
      family can. You should get the same good care on each of these ways.</p>
      <p>Talk to someone who won't decide for you. If a partner or relative presses you, ask to see your midwife alone. She can arrange that without
      giving a reason.</p>`,
  },
];
