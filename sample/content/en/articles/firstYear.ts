import type { Article } from '../../types';

const categories = ['2536427'];

export const firstYear: readonly Article[] = [
  {
    id: '2305',
    categories,
    title: 'Tired beyond tired',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-11-05T04:30:00Z',
    image: 'yawn.webp',
    relatedArticles: ['2601', '2402', '2812'],
    body: `<p>Broken nights explain a lot, but not everything. If you have slept and are still worn out, ask your doctor for a blood test: after a
      birth many women lack iron, and some have a thyroid that has lost its rhythm. Both can be treated.</p>
      <h2>Have it looked at this week</h2>
      <ul>
        <li>if your heart races, or you are out of breath on the stairs</li>
        <li>if you are dizzy, very pale, always cold or always hot</li>
        <li>if you can't sleep even when your baby sleeps</li>
        <li>if nothing gives you pleasure any more</li>
      </ul>
      <p>Don't drive when your eyes are closing. Being this tired is like having drunk.</p>
      <h2>Sleep that can be had</h2>
      <ul>
        <li>One stretch of four hours a day, at any hour, with someone else in charge</li>
        <li>To bed at eight, with your baby, on two evenings a week</li>
        <li>Lying down without a phone for twenty minutes. It needn't be sleep.</li>
      </ul>
      <h2>If you are on your own at night</h2>
      <p>Ask someone to take your baby for a walk on a fixed day, so that you know when your sleep will come. Many family centres have volunteers for
      just that. Sleep first, then the dishes, and no visit that wants coffee.</p>
      <h2>Food that needs no cooking</h2>
      <p>Bread with egg, hummus or cheese. Yoghurt with oats and frozen berries. Nuts, dates, a tin of beans. For iron: lentils, meat, green leaves,
      and something with vitamin C beside it. Tea and coffee an hour later, because they keep the iron out.</p>
      <h2>What can go</h2>
      <p>Ironing, folding, answering messages, birthday cakes made by hand. Nobody will remember the floor.</p>`,
  },
  {
    id: '2306',
    categories,
    title: 'Not pregnant again just yet',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-08-11T13:00:00Z',
    image: 'two-hearts.webp',
    relatedArticles: ['2307', '2302'],
    body: `<p>You can become pregnant three weeks after the birth, before your first period and also while you breastfeed. If you don't want that,
      choose something before you have sex again. Most methods can be started right away.</p>
      <table>
        <tr><th>What</th><th>From when</th></tr>
        <tr><td>Condoms</td><td>At once</td></tr>
        <tr><td>Implant, pill with one hormone</td><td>At once, also with breastfeeding</td></tr>
        <tr><td>Coil, with or without hormone</td><td>Within two days of the birth, or after four weeks</td></tr>
        <tr><td>Pill, patch or ring with two hormones</td><td>After six weeks, if you breastfeed or have a higher risk of blood clots; otherwise after
        three</td></tr>
      </table>
      <h2>If you would rather not take hormones</h2>
      <p>Condoms and the copper coil do without. Counting days doesn't work yet: as long as your periods haven't settled, nobody can tell when you are
      fertile. If your family is complete, one of you can be sterilised, and for a man it is the smaller operation.</p>
      <h2>Does breastfeeding protect?</h2>
      <p>Yes, quite well, but only while all of this is true: your baby is younger than six months, gets nothing but your milk, by day and by night,
      and you haven't had a period. As soon as one of them changes, you need something else.</p>
      <h2>If something went wrong</h2>
      <p>There is emergency contraception, and it works better the sooner you take it. A pharmacist can tell you which one goes with breastfeeding. In
      the first three weeks you don't need any.</p>
      <h2>How long to wait</h2>
      <p>For your body it is best to leave a year and a half to two years between a birth and the next pregnancy, above all after a caesarean. If it
      happens sooner, you will be looked after well.</p>
      <h2>It is your decision</h2>
      <p>If somebody hides your pills, takes off the condom or presses you to have another child, that is violence. Your midwife or doctor can give
      you something that nobody sees.</p>`,
  },
  {
    id: '2307',
    categories,
    title: 'Sex, when you want it again',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-04-21T20:15:00Z',
    image: 'tulip.webp',
    relatedArticles: ['2306', '2501', '2403'],
    body: `<p>There is no date on which you have to be ready. Some women want to after three weeks, many after three months, some after a year. It is
      good to wait until the bleeding has stopped and everything has healed.</p>
      <h2>Why it may be different</h2>
      <ul>
        <li>Breastfeeding makes the vagina dry, as if it were thinner. A water-based lubricant helps a lot, and a doctor can give you a cream.</li>
        <li>You have been touched all day, and want your skin to yourself.</li>
        <li>You are tired, or afraid that it will hurt.</li>
        <li>Milk may run. A towel is enough.</li>
      </ul>
      <h2>Beginning slowly</h2>
      <p>Begin with your own hand, so that you know how it feels now. Being close doesn't have to lead anywhere. Choose a position in which you decide
      how deep and how fast, and stop as soon as it hurts.</p>
      <h2>Talking about it</h2>
      <p>"I miss you, and I don't want sex" are two true sentences that can stand side by side. Say what you would like instead: a long hug, a massage
      of the feet, an evening without phones. Women who live with a woman know this, too: one has given birth, the other waits and wonders whether it
      is about her.</p>
      <h2>When to ask for help</h2>
      <p>If it still hurts after a few tries, or after three months, talk to your midwife, a doctor or a physiotherapist for the pelvic floor. Scars,
      tight muscles and dryness can all be treated. Pain isn't the price for having a child. <strong>If you bleed heavily or get a fever afterwards,
      call a doctor today.</strong></p>
      <h2>No is a whole sentence</h2>
      <p>Nobody has a right to your body, also not a husband and not after a long time. If you are pressed or forced, it isn't your fault, and there
      are people who can help.</p>`,
  },
];
