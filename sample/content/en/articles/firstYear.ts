import type { Article } from '../../types';

const categories = ['2536427'];

export const firstYear: readonly Article[] = [
  {
    id: '2305',
    categories,
    title: 'Tired all the time',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-11-05T04:30:00Z',
    image: 'yawn.webp',
    relatedArticles: ['2301', '2601', '2402', '2812'],
    sources: ['nhs-iron', 'cdc-warning-signs'],
    checkedOn: '2026-12-24',
    keywords: 'tired, very tired, after birth',
    body: `<p>Broken nights explain a lot, but not everything. If you have slept and are still exhausted, ask your doctor for a blood test. After a
      birth many women are short of iron, and some have a thyroid that works too much or too little. Both can be treated.</p>
      <p><strong>Call the emergency number of your country</strong> if you faint, if you have chest pain, or if you are short of breath even when you
      sit still. <strong>Call your midwife or doctor now, day or night,</strong> if your heart races, if you get out of breath on the stairs, or if
      you are dizzy again and again. After a birth, that can be your heart or a blood clot.</p>
      <h2>Get it checked this week if</h2>
      <ul>
        <li>you are very pale, always cold or always hot</li>
        <li>you can't sleep even when your baby does</li>
        <li>nothing gives you any pleasure</li>
      </ul>
      <p>Don't drive when your eyes are closing. Being this tired is like being drunk.</p>
      <h2>Sleep that you can get</h2>
      <ul>
        <li>One stretch of four hours in every 24, at any time of day, with somebody else in charge</li>
        <li>Going to bed at eight, when your baby does, two nights a week</li>
        <li>Twenty minutes lying down without a phone. You don't have to fall asleep.</li>
      </ul>
      <h2>If you are alone at night</h2>
      <p>Ask somebody to take your baby out in the pram on a fixed day, so that you know when your sleep is coming. Many family centres have
      volunteers who do just that. Sleep first, dishes later.</p>
      <h2>Food that needs no cooking</h2>
      <p>Bread with egg, hummus or cheese. Yoghurt with oats and frozen berries. Nuts, dates, a tin of beans. For iron: lentils, meat and leafy
      greens, with something that contains vitamin C. Leave an hour before you have tea or coffee, because they block the iron.</p>
      <h2>What can go</h2>
      <p>Ironing, folding, answering messages, home-made birthday cakes. Nobody will remember the state of the floor.</p>`,
  },
  {
    id: '2306',
    categories,
    title: 'Contraception after a baby',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-08-11T13:00:00Z',
    image: 'two-hearts.webp',
    relatedArticles: ['2307', '2302'],
    sources: ['nhs-sex-and-contraception', 'who-contraception'],
    checkedOn: '2026-12-24',
    keywords: 'contraception, pregnant again, breastfeeding pregnant',
    body: `<p>You can get pregnant three weeks after the birth, before your first period and even while you are breastfeeding. If you don't want to,
      choose something before you have sex again. With most methods you can start straight away.</p>
      <table>
        <tr><th>What</th><th>From when</th></tr>
        <tr><td>Condoms</td><td>Straight away</td></tr>
        <tr><td>Implant, or pill with one hormone</td><td>Straight away, also when breastfeeding</td></tr>
        <tr><td>Coil, with or without hormones</td><td>Within two days of the birth, or after four weeks</td></tr>
        <tr><td>Pill, patch or ring with two hormones</td><td>If you breastfeed, ask: the advice goes from six weeks to six months. If you don't,
        after three weeks, or after six if you have a higher risk of blood clots</td></tr>
      </table>
      <h2>Does breastfeeding protect me?</h2>
      <p>Yes, quite well, but only as long as three things are true: your baby is under six months old, has nothing but your milk day and night, and
      you haven't had a period. As soon as one of them changes, you need something else.</p>
      <h2>If you would rather not use hormones</h2>
      <p>Condoms and the copper coil work without them. Counting days isn't reliable yet, because your cycle hasn't settled down. If your family is
      complete, one of you could be sterilised. For a man it's the smaller operation.</p>
      <h2>If something went wrong</h2>
      <p>Ask for emergency contraception. The sooner you take it, the better it works, and a pharmacist can tell you which kind goes with
      breastfeeding. In the first three weeks you don't need any.</p>
      <h2>How long to wait for the next one</h2>
      <p>It's best for your body to have a year and a half to two years between a birth and the next pregnancy, especially after a caesarean. If it
      happens sooner, you will be well looked after.</p>
      <h2>It's your decision</h2>
      <p>If somebody hides your pills, takes off the condom or pressures you to have another child, that is abuse. Your midwife or doctor can give you
      something that nobody else can see.</p>`,
  },
  {
    id: '2307',
    categories,
    title: 'Sex after a baby',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-04-21T20:15:00Z',
    image: 'tulip.webp',
    relatedArticles: ['2306', '2501', '2403'],
    sources: ['nhs-sex-and-contraception'],
    checkedOn: '2026-12-24',
    keywords: 'sex, partner sleep after birth, after birth',
    body: `<p>There is no date by which you have to be ready. Some women feel like it after three weeks, many after three months, some after a year.
      It's best to wait until the bleeding has stopped and everything has healed.</p>
      <h2>Why it may feel different</h2>
      <ul>
        <li>Breastfeeding makes your vagina drier and more delicate. A water-based lubricant helps a lot, and a doctor can prescribe a cream.</li>
        <li>You have been touched all day, and want your skin to yourself.</li>
        <li>You are tired, or afraid that it will hurt.</li>
        <li>Your milk may leak. That's what towels are for.</li>
      </ul>
      <h2>Taking it slowly</h2>
      <p>Start with your own hand, so that you know how things feel now. Being close doesn't have to lead anywhere. Choose a position in which you
      control how deep and how fast, and stop as soon as it hurts.</p>
      <h2>Talking about it</h2>
      <p>"I miss you, and I don't want sex" can both be true. Say what you would like instead: a long hug, a foot rub, an evening without phones.</p>
      <h2>When to get help</h2>
      <p>If it still hurts after a few attempts, or after three months, talk to your midwife, a doctor or a pelvic floor physiotherapist. Scars, tight
      muscles and dryness can all be treated. Pain isn't the price of having a child. <strong>If you bleed heavily or get a fever afterwards, call a
      doctor now, day or night.</strong> If you soak a large pad within an hour, call the emergency number of your country.</p>
      <h2>Don't forget contraception</h2>
      <p>You can get pregnant three weeks after the birth, before your first period.</p>
      <h2>No is enough</h2>
      <p>Nobody has a right to your body: not a husband, and not because it's been a long time. If you are pressured or forced, it isn't your fault,
      and there are people who can help.</p>`,
  },
];
