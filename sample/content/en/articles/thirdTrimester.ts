import type { Article } from '../../types';

const categories = ['2536402'];

export const thirdTrimester: readonly Article[] = [
  {
    id: '2013',
    categories,
    title: 'When your baby moves less',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-12-14T06:50:00Z',
    image: 'baby-moves.webp',
    relatedArticles: ['2003', '2018', '2201'],
    body: `<p><strong>If your baby moves less than usual, or in another way, call your midwife or the maternity ward now.</strong> Also at night, also
      if you called yesterday. Don't wait until the morning, and don't be afraid of being a nuisance. This is exactly what they are there for.</p>
      <h2>What is usual?</h2>
      <p>What your own baby does. There is no number of kicks that is right for all. Between weeks 24 and 28 most babies find a pattern: lively after
      dinner, quiet in the morning, hiccups at ten. Get to know it. It stays until the birth.</p>
      <h2>Three things people say that aren't true</h2>
      <ul>
        <li>"Babies slow down before the birth." They don't. The kicks may feel different when it gets tight, more like rolling and pushing, but they
        don't get fewer.</li>
        <li>"Drink something sweet or cold and wait." That only loses time.</li>
        <li>"Listen with a device at home." You may hear your own pulse and believe that all is well.</li>
      </ul>
      <h2>If you aren't sure</h2>
      <p>You have been busy and can't remember the last kick. Lie down on your left side and pay attention to nothing else. If you are still unsure
      after that, or have a bad feeling from the start, call.</p>
      <h2>What happens at the hospital</h2>
      <p>Someone listens to your baby's heart for a while and feels your belly. Sometimes there is a scan. Most women go home again with a healthy
      baby inside them. If it happens a second time, call again, just as quickly.</p>
      <blockquote>I called three times in the last month. Each time they said: good that you came.</blockquote>`,
  },
  {
    id: '2018',
    categories,
    title: 'Your baby from week 28 on',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-11-30T11:15:00Z',
    image: 'almost-there.webp',
    relatedArticles: ['2013', '2014', '2201'],
    body: `<p>Everything is there. What your baby does now is put on weight, practise breathing and train its brain. From about one kilo in week 28 it
      grows to some three and a half by the end, though healthy babies can be much lighter or heavier.</p>
      <table>
        <tr><th>Week</th><th>About</th><th>What is new</th></tr>
        <tr><td>28</td><td>1 kg</td><td>It blinks, dreams and has regular hours</td></tr>
        <tr><td>32</td><td>1.7 kg</td><td>The skin gets smooth, the nails reach the fingertips</td></tr>
        <tr><td>36</td><td>2.6 kg</td><td>Most babies lie head down</td></tr>
        <tr><td>40</td><td>3.4 kg</td><td>Ready, even if it takes its time</td></tr>
      </table>
      <h2>Good for your baby now</h2>
      <ul>
        <li>Go to sleep on your side, left or right. If you wake up on your back, just turn over.</li>
        <li>Learn how and when your baby moves.</li>
        <li>Go to your check-ups, also when you feel well. High blood pressure can't be felt.</li>
        <li>Ask which vaccinations are offered to you. Those against whooping cough, flu and RSV protect your baby in the first months.</li>
      </ul>
      <h2>For you</h2>
      <p>You may be short of breath, sleep badly and cry over a wrong sandwich. Put your feet up twice a day. Eat small meals, because your stomach
      has lost its room. Colostrum may leak from your breasts, and it may not; both are fine.</p>
      <h2>When to call</h2>
      <p><strong>Call at once</strong> if your baby moves less, if you bleed, if water runs, if your belly hurts without a pause, or if you have a bad
      headache, see spots or are suddenly swollen in the face.</p>
      <h2>Past the date</h2>
      <p>A due date is the middle of a month, not an appointment. If nothing has happened a week after it, you will be offered to have labour started.
      You can ask what speaks for it and against it, and what happens if you wait.</p>`,
  },
  {
    id: '2014',
    categories,
    title: 'Bottom first: when your baby sits upright',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-05-18T08:00:00Z',
    image: 'upside-down.webp',
    relatedArticles: ['2209', '2202'],
    body: `<p>Before week 36 it doesn't matter which way round your baby lies: most turn by themselves. At the end about three or four in a hundred
      still sit with their bottom down. They can be born well, too. It only takes more planning.</p>
      <h2>Turning from outside</h2>
      <p>Around week 37 a doctor can try to turn your baby with both hands on your belly. It works for about half of the women. It is uncomfortable,
      it takes a few minutes, and it is done in hospital with an eye on the baby's heart. You can say "stop" at any moment.</p>
      <h2>If it stays as it is</h2>
      <p>There are two ways, and both can be right:</p>
      <ul>
        <li><strong>A planned caesarean.</strong> A little safer for this baby, a longer recovery for you, and something to think of in later
        pregnancies.</li>
        <li><strong>A vaginal birth.</strong> Possible if your baby isn't very large or small and lies well, in a hospital with people who do it
        often.</li>
      </ul>
      <p>Ask how many such births your hospital has in a year. If it has few, you can ask to be sent to another.</p>
      <h2>What you can try yourself</h2>
      <p>Many women are told to kneel with the bottom up, to swim or to play music below the navel. There is little proof that it helps. If it feels
      good and your midwife sees no reason against it, it does no harm.</p>
      <h2>Call at once</h2>
      <p>If your waters break while your baby doesn't lie head down, call the maternity ward right away. If you see or feel the cord, call the
      emergency number of your country, kneel down with your head low and your bottom high, and stay like that until help comes.</p>`,
  },
  {
    id: '2016',
    categories,
    title: 'Born too soon',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-04-09T13:40:00Z',
    image: 'tiny-chick.webp',
    gallery: ['hand-in-hand.webp'],
    relatedArticles: ['2808', '2603'],
    body: `<p>About one baby in ten comes before week 37, and most of them grow up healthy. If you think that it is beginning too early, don't wait:
      there is medicine that helps your baby's lungs, and it needs some hours to work.</p>
      <h2>Signs that it may be starting</h2>
      <p><strong>Call the maternity ward at once</strong> if, before week 37,</p>
      <ul>
        <li>your belly gets hard again and again, with or without pain</li>
        <li>water runs or drips from your vagina</li>
        <li>you bleed</li>
        <li>you have cramps, a new dull pain in the back, or a feeling of pressure downwards</li>
      </ul>
      <h2>The first days in the ward</h2>
      <p>There are tubes, lights and alarms. Most alarms only mean "look here". Ask what each machine does, as often as you like. You aren't a
      visitor: you are your baby's mother, and you belong there at any hour.</p>
      <h2>What only you can give</h2>
      <ul>
        <li><strong>Your skin.</strong> Lying on your bare chest keeps your baby warm, steadies the heart and helps it to grow. A partner can do it,
        too.</li>
        <li><strong>Your voice and your smell.</strong> Leave a cloth that you have worn.</li>
        <li><strong>Your milk,</strong> if you want to and can. Ask for a pump in the first hours. Drops count. If none comes, there may be donated
        milk.</li>
      </ul>
      <h2>Two ages</h2>
      <p>For the first two years your baby has a second age, counted from the day it should have been born. Measure its first smile and its first
      steps by that one.</p>
      <p>You may feel guilty, frightened or far away from it all. Many parents do. Ask the ward whom you can talk to: it is part of the care.</p>`,
  },
];
