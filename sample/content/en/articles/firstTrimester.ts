import type { Article } from '../../types';

const categories = ['2536400'];

export const firstTrimester: readonly Article[] = [
  {
    id: '2005',
    categories,
    title: 'Your baby in the first thirteen weeks',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-11-24T09:10:00Z',
    image: 'seedling.webp',
    relatedArticles: ['2008', '2001', '2017'],
    body: `<p>In thirteen weeks a few cells become a tiny person with fingers, knees and a beating heart. Your baby does this work alone: you don't
      have to do anything right, or feel anything special, for it to happen.</p>
      <p>Weeks are counted from the first day of your last period. So when a test turns positive you are already in week 4 or 5, although your baby is
      only about two weeks old.</p>
      <table>
        <tr><th>Week</th><th>As big as</th><th>What is new</th></tr>
        <tr><td>4</td><td>a poppy seed</td><td>It settles in the wall of your womb</td></tr>
        <tr><td>6</td><td>a lentil</td><td>The heart begins to beat</td></tr>
        <tr><td>8</td><td>a raspberry</td><td>Arms, legs and the beginnings of a face</td></tr>
        <tr><td>10</td><td>a strawberry</td><td>Fingers, toes and the first small movements</td></tr>
        <tr><td>12</td><td>a plum</td><td>All organs are there; now they grow</td></tr>
        <tr><td>13</td><td>a peach</td><td>It swallows, stretches and turns around</td></tr>
      </table>
      <h2>What helps your baby now</h2>
      <ul>
        <li>Folic acid, 400 micrograms a day, until week 12. Some women need more: ask if you have diabetes or epilepsy, or had a baby with a spinal
        condition.</li>
        <li>No alcohol and no smoke, as well as you can. If that is hard, tell your midwife. She is there to help, not to judge.</li>
        <li>A look at your medicines with a doctor or pharmacist. Don't stop one on your own.</li>
      </ul>
      <h2>If you feel nothing</h2>
      <p>Some women are sick and sore from the first day, others feel as they always did. Both are usual. Symptoms also come and go, and a good day
      doesn't mean that something is wrong.</p>
      <p>Call your midwife or doctor if you bleed, have strong pain in your belly, or can't keep any drink down.</p>`,
  },
  {
    id: '2007',
    categories,
    title: 'Bleeding in early pregnancy',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-12-09T07:30:00Z',
    image: 'call-midwife.webp',
    relatedArticles: ['2009', '2008', '2605'],
    body: `<p>Light bleeding in the first weeks is common, and many women who have it go on to have a healthy baby. It should still be looked at. Call
      your midwife, your doctor or an early pregnancy clinic today, also if it has stopped.</p>
      <h2>Get help at once</h2>
      <p><strong>Call the emergency number of your country, or go to a hospital,</strong> if</p>
      <ul>
        <li>you bleed so much that a large pad is full within an hour</li>
        <li>you have strong pain in your belly, above all on one side</li>
        <li>the tip of your shoulder hurts</li>
        <li>you feel faint or very dizzy</li>
      </ul>
      <p>These can be signs that the pregnancy is growing outside the womb. That needs treatment quickly.</p>
      <h2>Where it can come from</h2>
      <p>Sometimes it is the place where your baby has settled. Sometimes it is the neck of the womb, which bleeds easily now, for example after sex.
      Sometimes it is the beginning of a miscarriage. Nobody can tell by the colour alone, and often no reason is found.</p>
      <h2>What will happen</h2>
      <p>You will be asked how far along you are, how much you bleed and whether it hurts. Often there is a scan and a blood test. Very early on a
      scan may show too little, and you are asked to come back after a week or two. That wait is long. Take someone with you if you can.</p>
      <p>If your blood group is rhesus negative, ask whether you need an injection.</p>
      <h2>Until then</h2>
      <ul>
        <li>Use a pad, not a tampon, so that you see how much it is.</li>
        <li>Take paracetamol if you are in pain and can usually take it.</li>
        <li>Rest if it feels good. Lying still doesn't change how it goes, so neither does getting up.</li>
      </ul>
      <p>You didn't cause this. Not by working, lifting, having sex, or being unhappy about the test at first.</p>`,
  },
  {
    id: '2008',
    categories,
    title: 'The first scan',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-10-19T12:00:00Z',
    image: 'first-scan.webp',
    relatedArticles: ['2012', '2011'],
    body: `<p>The first scan, usually between weeks 11 and 14, shows whether your baby's heart beats, how many babies there are, and when the birth is
      due. It doesn't hurt, it is safe for your baby, and it takes about twenty minutes.</p>
      <h2>How it goes</h2>
      <p>You lie on your back and pull up your top. Someone puts cool gel on your belly and moves a small handle over it. Early in pregnancy the view
      is often better from inside, with a thin probe in the vagina. You may say no, and you may ask to put it in yourself.</p>
      <p>The person who looks may be quiet for a while. They are measuring. If the silence gets long, you can ask: "Is there a heartbeat?"</p>
      <h2>Good to know before</h2>
      <ul>
        <li>You may be asked to come with a full bladder. It lifts the womb into view.</li>
        <li>Ask early whether someone may come with you, and whether you get a picture.</li>
        <li>At this scan you may also be offered a test for conditions such as Down's syndrome. You can take it, leave it, or think about it
        first.</li>
      </ul>
      <h2>If the date changes</h2>
      <p>The scan often moves the due date by some days. It doesn't mean that your baby is too small or too large, only that your body didn't read the
      calendar. Few babies come on their date anyway: most arrive in the two weeks before or after.</p>
      <h2>If the news isn't good</h2>
      <p>Sometimes a scan shows something that nobody expected. You have the right to a quiet room, to someone who explains it slowly, and to time.
      You don't have to decide anything on that day.</p>`,
  },
  {
    id: '2009',
    categories: [...categories, '2536422'],
    title: 'When a pregnancy ends early',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-09-30T18:20:00Z',
    image: 'candle.webp',
    relatedArticles: ['2604', '2007', '2606'],
    body: `<p>We are so sorry. Losing a pregnancy is common, one to two in ten end in the first months, and it can still feel as if you were the only
      one in the world. You didn't do anything wrong. Most early losses happen because the very first cells didn't divide as they should, and nobody
      could have stopped it.</p>
      <h2>Call a doctor now</h2>
      <ul>
        <li>if a large pad is full within an hour, or you feel faint: call the emergency number of your country</li>
        <li>if you have a fever, or bleeding that smells bad</li>
        <li>if the pain gets worse and tablets don't help</li>
      </ul>
      <h2>What can happen now</h2>
      <p>Often there is a choice: to wait until your body has finished by itself, to take medicine that helps it along, or to have a short operation.
      Each is safe for most women. Ask what speaks for each in your case, and take the time you need.</p>
      <p>You may bleed for up to two weeks, with cramps like a strong period or stronger. If it happens at home you may see more than blood. You can
      look, or not look. You can bury what you find, or leave it to the clinic. There is no right way.</p>
      <h2>The days after</h2>
      <p>Some women cry for weeks. Some feel relief, or nothing at all, and are ashamed of it. Whatever you feel is allowed. Your partner, if you have
      one, may grieve in another way and at another time.</p>
      <ul>
        <li>Give your baby a name, light a candle, plant something. Or don't.</li>
        <li>Let someone else tell the people who have to know.</li>
        <li>Take sick leave if you need it. Your body has been through something, too.</li>
      </ul>
      <blockquote>Everybody said that I was young. I wanted them to say: you had a baby, and now you don't.</blockquote>
      <h2>Another time</h2>
      <p>Most women who lose a pregnancy have a healthy one later, if they want to. Your period usually comes back after four to eight weeks, and you
      can become pregnant before that. If you have lost three or more, or were far along, ask a doctor to look for a reason.</p>`,
  },
];
