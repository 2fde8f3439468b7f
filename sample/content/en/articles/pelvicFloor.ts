import type { Article } from '../../types';

const categories = ['2804105'];

export const pelvicFloor: readonly Article[] = [
  {
    id: '2501',
    categories,
    title: 'Finding your pelvic floor, and training it',
    newsAuthor: 'Nuvelle physiotherapists',
    timeUpdated: '2026-11-27T08:20:00Z',
    image: 'lotus.webp',
    relatedArticles: ['2503', '2504', '2102'],
    body: `<p>Imagine that you have to hold back wind and stop your pee at the same time, and pull it all up inside. That is your pelvic floor. It
      carries your bladder, womb and bowel, and training it three times a day helps against leaking, in pregnancy and after.</p>
      <h2>Do it now</h2>
      <ol>
        <li>Sit or lie comfortably. Breathe out and pull up, from the back to the front.</li>
        <li>Hold it for as long as you can, up to ten seconds, and go on breathing.</li>
        <li>Let go completely. Count to ten. Letting go is half of the exercise.</li>
        <li>Up to ten times. Then ten quick ones: up, and off.</li>
      </ol>
      <p>Belly, bottom and thighs stay soft, and nobody can see it. If you can only hold for two seconds, you begin with two.</p>
      <h2>Good moments</h2>
      <p>While you brush your teeth, wait for the kettle, or feed your baby. Pull up before you cough, sneeze or lift something.</p>
      <p>Don't practise while you pee. It stops the bladder from emptying well.</p>
      <h2>After the birth</h2>
      <p>You can begin as soon as it feels all right, often within days, also with stitches and after a caesarean. In the beginning you may feel
      nothing at all. That comes back. Give it three months before you judge.</p>
      <h2>When to ask for help</h2>
      <p>See a physiotherapist if you can't find the muscles, if it hurts, or if nothing has changed after three months. Some women are too tight, not
      too weak, and need to learn to let go first.</p>
      <p><strong>Go to a hospital at once</strong> if you can't pee, or can't feel the skin between your legs.</p>`,
  },
  {
    id: '2503',
    categories,
    title: 'When it leaks',
    newsAuthor: 'Nuvelle physiotherapists',
    timeUpdated: '2026-09-26T09:35:00Z',
    image: 'umbrella.webp',
    relatedArticles: ['2501', '2504'],
    body: `<p>About one woman in three leaks pee after a birth, when she laughs, coughs, jumps or doesn't get there in time. It is common, but you
      don't have to live with it: with the right training most get much better.</p>
      <h2>Call your midwife or doctor this week</h2>
      <ul>
        <li>if it burns, or you have a fever: that may be an infection</li>
        <li>if you can't feel that your bladder is full, or can't empty it</li>
        <li>if you lose stool, or can't hold wind</li>
      </ul>
      <p>If nothing comes at all although you have to go, see a doctor today.</p>
      <h2>What helps</h2>
      <ul>
        <li>Train your pelvic floor three times a day, for three months at least.</li>
        <li>Pull it up just before you sneeze or lift.</li>
        <li>Drink as usual. Little and dark urine makes the bladder nervous.</li>
        <li>Don't go "just in case" every half hour. The bladder gets used to it.</li>
        <li>Try it with less coffee and fizzy drinks for a week.</li>
      </ul>
      <h2>When you have to go, now</h2>
      <p>Stand still or sit down. Pull up your pelvic floor a few times, quickly, and think of something that needs thinking, such as the months
      backwards. The wave passes after a minute. Then walk, don't run. In this way the bladder learns to wait a little longer each week.</p>
      <h2>In the meantime</h2>
      <p>Wear pads made for pee, not for periods: they stay dry. Dark trousers and a spare pair in the bag have saved many a walk.</p>
      <h2>If it stays</h2>
      <p>Ask for a physiotherapist who knows about the pelvic floor, after three months or after three years. It is never too late. If training isn't
      enough, there are supports that you put in like a tampon, medicines, and small operations.</p>
      <blockquote>I told a friend, and she said: since 2019. We laughed, and then we both had to run.</blockquote>`,
  },
  {
    id: '2504',
    categories,
    title: 'A heavy feeling down there',
    newsAuthor: 'Nuvelle physiotherapists',
    timeUpdated: '2026-05-12T10:50:00Z',
    image: 'feather.webp',
    relatedArticles: ['2501', '2503'],
    body: `<p>If it feels as if something were falling out, or you can see or touch a bulge in your vagina, your bladder, womb or bowel may have sunk
      a little. It isn't dangerous, it is common after a birth, and it often gets better within the first year.</p>
      <p><strong>See a doctor today</strong> if you can't pee, if the bulge hurts or bleeds, or if you have a fever.</p>
      <h2>What makes it lighter</h2>
      <ul>
        <li>Lie down for ten minutes at noon, with a cushion under your bottom.</li>
        <li>Train your pelvic floor every day.</li>
        <li>Breathe out when you lift. Let the big one climb into the car seat alone.</li>
        <li>Feet on a stool when you are on the toilet, and no straining.</li>
        <li>Have a cough that won't go treated.</li>
      </ul>
      <h2>Why it is worse in the evening</h2>
      <p>During the day everything that you carry pulls downwards, and lying down at night takes the weight off. So it says little about tomorrow if
      you feel it at six o'clock. Many women also notice it more before a period and while they breastfeed, because the skin is thinner then.</p>
      <h2>What can be done</h2>
      <p>Your midwife or doctor can see what it is in a few minutes. A physiotherapist shows you the right training. A soft ring, put into the vagina,
      can hold things up while you run after a child. Operations are for later, and only if the rest isn't enough.</p>
      <h2>Moving again</h2>
      <p>Move, but let the heaviness tell you how much. Walking, swimming and cycling are good. Jumping and heavy weights can wait.</p>`,
  },
  {
    id: '2505',
    categories,
    title: 'Running again',
    newsAuthor: 'Nuvelle physiotherapists',
    timeUpdated: '2026-03-30T06:15:00Z',
    relatedArticles: ['2501', '2503'],
    body: `<p>Give yourself at least three months before you run or jump, also if you feel strong earlier. Until then walk, a little faster each week.
      Your pelvic floor has to catch your whole weight with each step, and it is still healing.</p>
      <h2>Why wait when you feel fine?</h2>
      <p>You can feel strong long before the muscles and bands inside have healed. With each step of a run more than twice your weight lands on them.
      Those who begin too early often leak later, and have to stop for longer. After a caesarean or a large tear, or if you sleep very little, give
      yourself more time than three months.</p>
      <h2>Are you ready?</h2>
      <p>Try this at home. If you can do all of it without leaking, pain or a heavy feeling, you can begin.</p>
      <ol>
        <li>Walk for half an hour.</li>
        <li>Stand on one leg for ten seconds, on each side.</li>
        <li>Jog on the spot for a minute.</li>
        <li>Hop ten times on each leg.</li>
      </ol>
      <h2>The first four weeks</h2>
      <table>
        <tr><th>Week</th><th>Three times a week</th></tr>
        <tr><td>1</td><td>1 minute running, 2 minutes walking, five times</td></tr>
        <tr><td>2</td><td>2 and 2, five times</td></tr>
        <tr><td>3</td><td>3 and 1, five times</td></tr>
        <tr><td>4</td><td>10 minutes, a pause, 5 minutes</td></tr>
      </table>
      <p>Feed your baby or pump before you go, and wear a firm bra. Wait with running behind a pram until your baby is at least six months old and the
      pram is made for it.</p>
      <h2>Go back a step</h2>
      <p>Do less again if you leak, if it drags downwards, or if the bleeding comes back. <strong>Stop and call the emergency number of your
      country</strong> if you have pain in your chest or can't get your breath back.</p>`,
  },
];
