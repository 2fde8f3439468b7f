import { picture } from '../../picture';
import type { Article } from '../../types';

const categories = ['2536426'];

export const afterBirth: readonly Article[] = [
  {
    id: '2301',
    categories,
    title: 'After the birth: signs that cannot wait',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-12-17T21:45:00Z',
    image: 'ambulance.webp',
    relatedArticles: ['2302', '2101', '2605'],
    body: `<p>Your baby is looked at all the time. You count just as much. <strong>Call the emergency number of your country</strong> if, in the first
      weeks after the birth,</p>
      <ul>
        <li>you bleed so much that a large pad is full within an hour, or you lose lumps larger than a plum</li>
        <li>you have pain in your chest, are out of breath or cough blood</li>
        <li>you faint, or have a fit</li>
        <li>you think of harming yourself or your baby, or see and hear things that others don't</li>
      </ul>
      <h2>Call your midwife or doctor now, also at night</h2>
      <ul>
        <li>if you have 38 °C or more, or shiver</li>
        <li>if one calf is painful, warm or swollen</li>
        <li>if you have a bad headache, see spots or have pain below the ribs</li>
        <li>if what you bleed smells bad, or your belly hurts more from day to day</li>
        <li>if a wound gets red, hot, wet or opens</li>
        <li>if you can't pee, or it burns</li>
      </ul>
      <h2>Why it can still happen after weeks</h2>
      <p>Your blood clots more easily until about six weeks after the birth, your blood pressure can rise late, and an inflammation may take some days
      to show. That is why a woman who felt well on Monday can be ill on Thursday. Trust what you feel, also when the last check-up was fine.</p>
      <h2>Say when you gave birth</h2>
      <p>People who see you without your baby may not think of it. Begin with: "I gave birth … days ago." It changes what they look for, also after
      six weeks.</p>
      <h2>"I don't want to be a bother"</h2>
      <p>Many women wait because the baby has to be fed, because it is Sunday, or because they think that it has to be like this. Most of the
      dangerous things after a birth can be treated well, if someone knows about them. Show this page to the person who lives with you.</p>`,
  },
  {
    id: '2302',
    categories,
    title: 'How long you bleed',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-10-08T07:40:00Z',
    image: 'drop.webp',
    relatedArticles: ['2301', '2303'],
    body: `<p>Four to six weeks are usual, also after a caesarean. It begins bright red and stronger than a period, turns brown after a week or so,
      and ends yellowish white.</p>
      <p><strong>Call the emergency number of your country</strong> if a large pad is full within an hour, or if you get faint. <strong>Call your
      midwife today</strong> if it smells bad, if you have a fever, or if it suddenly gets bright red and strong again and rest doesn't help.</p>
      <h2>What you may notice</h2>
      <ul>
        <li>A gush when you get up in the morning: it has gathered while you lay down.</li>
        <li>Cramps while you breastfeed, stronger with every child. Your womb is pulling itself together.</li>
        <li>More blood after a busy day. It is your body's way of sending you back to the sofa.</li>
      </ul>
      <h2>What the colour tells</h2>
      <p>Bright red means fresh blood: the place where the placenta sat is still healing. Brown is older, pink and yellowish white are nearly done.
      Small clots, up to the size of a grape, are usual in the first days. If it was brown for days and turns red again, sit down, drink something and
      look at the clock: if it isn't less after an hour or two of rest, call.</p>
      <h2>What you need</h2>
      <p>Large, soft pads, changed every few hours, and underwear that may get stained. No tampons and no cup until it is over and you have had your
      check-up, because of the risk of infection.</p>
      <h2>Your next period</h2>
      <p>With the bottle it often comes after six to eight weeks, when you breastfeed often much later. The first ones can be heavier than before. You
      can become pregnant before you have one.</p>`,
  },
  {
    id: '2303',
    categories,
    title: 'Stitches, and going to the toilet',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-07-30T08:10:00Z',
    image: 'mending.webp',
    relatedArticles: ['2501', '2302'],
    body: `<p>Most tears and cuts heal within about a month, and the stitches dissolve by themselves. It should hurt a little less each day.
      <strong>If it hurts more, smells or opens, call your midwife today.</strong></p>
      <h2>What does good</h2>
      <ul>
        <li>Cold, wrapped in a cloth, for ten minutes, in the first days</li>
        <li>Lukewarm water from a jug while you pee: it burns less</li>
        <li>Pat dry, don't rub. Change pads often.</li>
        <li>Lie down instead of sitting. If you sit, do it on something soft and even, not on a ring.</li>
        <li>Paracetamol, and ibuprofen if you can usually take it. Both go with breastfeeding.</li>
      </ul>
      <h2>The first time on the toilet</h2>
      <p>Everybody is afraid of it, and the stitches hold. Put your feet on a stool, lean forward, hold a clean pad against the sore place, and
      breathe out. Drink plenty, eat fruit and oats, and ask for something that makes it soft. Don't strain.</p>
      <h2>If you tore far</h2>
      <p>A tear into the muscle of the bowel is stitched in the operating room and needs more time. You should get antibiotics, something for soft
      stools, a physiotherapist and an appointment after some weeks. If you can't hold wind or stool, say it. It is common after such a tear, and
      there is treatment.</p>
      <h2>How long it takes</h2>
      <p>The first week is the sorest. After two weeks most women can sit through a meal, after four to six weeks they hardly think of it. A pull or a
      pinch now and then can stay for some months. If it doesn't, or if you have pain when you sit, run or have sex, a physiotherapist can help.</p>
      <h2>Have a look</h2>
      <p>When you feel ready, take a mirror. It often looks much better than it feels. If it doesn't, ask your midwife to look, too.</p>`,
  },
  {
    id: '2304',
    categories,
    title: 'Six weeks after a caesarean',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-05-06T17:00:00Z',
    image: 'recovery.webp',
    relatedArticles: ['2209', '2301', '2501'],
    body: `<p>You have had an operation on your belly and a newborn on the same day. Give yourself six weeks, of which the first two belong to the bed
      and the sofa. Lift nothing heavier than your baby.</p>
      <p><strong>Call your midwife or doctor today</strong> if the wound gets redder, hotter, wet or painful, or if you have a fever. <strong>Call the
      emergency number of your country</strong> if you have pain in your chest, are out of breath, or bleed heavily.</p>
      <h2>Getting up</h2>
      <ol>
        <li>Turn on your side with bent knees.</li>
        <li>Let your feet hang over the edge.</li>
        <li>Push yourself up with your arms, and breathe out.</li>
        <li>Hold a cushion on the scar when you cough, sneeze or laugh.</li>
      </ol>
      ${picture('plaster.webp', 'A plaster and a heart')}
      <h2>Feeding without weight on the belly</h2>
      <p>Lie on your side with your baby beside you, or sit and hold it under your arm like a rolled-up newspaper, on a cushion. Have everything
      within reach before you begin: water, cloth, phone.</p>
      <h2>The scar</h2>
      <p>Wash it with water, dab it dry, let air get to it. High cotton pants don't rub. It may feel numb or itch for months. When it has closed,
      after some six weeks, you can stroke it with a little oil, in all directions.</p>
      <h2>Week by week</h2>
      <table>
        <tr><th>When</th><th>What</th></tr>
        <tr><td>Weeks 1 and 2</td><td>Painkillers at set hours, short walks indoors</td></tr>
        <tr><td>Weeks 3 and 4</td><td>A walk outside, easy things in the house</td></tr>
        <tr><td>From week 6</td><td>Driving, when you can brake hard without pain; ask your insurer</td></tr>
        <tr><td>From week 12</td><td>Sport, step by step</td></tr>
      </table>
      <h2>What others can do</h2>
      <p>Lift the big sister into your bed. Carry the shopping, the pram, the washing. If you live alone, ask your midwife about help at home before
      you leave the ward.</p>`,
  },
];
