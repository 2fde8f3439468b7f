import type { Article } from '../../types';

const categories = ['3600112'];

export const feeding: readonly Article[] = [
  {
    id: '2808',
    categories,
    title: 'Is my baby getting enough milk?',
    newsAuthor: 'Nuvelle feeding advisers',
    timeUpdated: '2026-12-05T05:15:00Z',
    image: 'milk.webp',
    relatedArticles: ['2805', '2809', '2811'],
    body: `<p>Look at your baby, not at the clock. If it drinks eight to twelve times in a day and night, swallows so that you can hear it, lets go by
      itself, and has six heavy wet nappies from the fifth day on, it is getting enough.</p>
      <h2>Call your midwife today</h2>
      <ul>
        <li>if there are fewer wet nappies</li>
        <li>if your baby is too sleepy to feed, or falls asleep after a minute every time</li>
        <li>if it feeds for an hour and is still not content, again and again</li>
        <li>if it has lost more than a tenth of its weight, or isn't back at its birth weight after two or three weeks</li>
      </ul>
      <h2>Signs that mislead</h2>
      <p>Soft breasts, a pump that gets only a little, a baby that wants to drink every half hour in the evening: none of this means that you have too
      little. In the evening many babies fill up for the night. For two or three days they may want much more, and so they order tomorrow's milk.</p>
      <h2>If you want to make more</h2>
      <ul>
        <li>Offer the breast more often, and both sides.</li>
        <li>Press the breast gently when the sucking slows down.</li>
        <li>Lie down together, skin to skin, for a whole afternoon.</li>
        <li>Let somebody who knows about it watch a feed. Most troubles are in the way your baby takes hold.</li>
      </ul>
      <h2>If it isn't enough</h2>
      <p>Then your baby needs something extra, and it needs it now: your own milk from a pump, donated milk or formula. That isn't the end of
      breastfeeding, and you haven't failed. A baby that has eaten has more strength to suck.</p>
      <p>You can find a group near you at <a href="https://llli.org">llli.org</a>, in many languages.</p>`,
  },
  {
    id: '2809',
    categories,
    title: 'When breastfeeding hurts',
    newsAuthor: 'Nuvelle feeding advisers',
    timeUpdated: '2026-10-30T16:00:00Z',
    image: 'nursing.webp',
    relatedArticles: ['2810', '2808', '2811'],
    body: `<p>A pull in the first seconds is usual in the first week. Pain that stays during the feed, cracks and blood aren't: your baby most likely
      has too little of the breast in its mouth. This can nearly always be changed, often within a day.</p>
      <h2>Try it like this</h2>
      <ol>
        <li>Hold your baby close, its belly against yours, ear, shoulder and hip in one line.</li>
        <li>Nose opposite the nipple, not the mouth.</li>
        <li>Wait until the mouth is as wide as in a yawn. The head tips back a little.</li>
        <li>Bring your baby to the breast, chin first. Not the breast to the baby.</li>
      </ol>
      <p>It is right when the chin touches the breast, the nose is free, the cheeks are round, and you see more of the dark skin above the upper lip
      than below the lower one.</p>
      <p>If it hurts after a few breaths, put a finger in the corner of its mouth, take it off and begin again. As often as it needs.</p>
      <h2>For sore skin</h2>
      <ul>
        <li>A few drops of milk after the feed, and air</li>
        <li>Begin on the side that hurts less</li>
        <li>Paracetamol or ibuprofen half an hour before, if you can usually take them</li>
      </ul>
      <h2>Let someone watch</h2>
      <p>Ask your midwife or a breastfeeding adviser to sit beside you for one whole feed. If it still hurts, she can look for other causes, such as
      thrush or a short band under your baby's tongue.</p>
      <p><strong>Call today</strong> if a part of your breast is hot and hard, or if you have a fever.</p>
      <h2>You may stop</h2>
      <p>Every feed counts, and so do you. If you dread each one, you can pump, mix or change to the bottle. Your baby needs milk and you, and gets
      both.</p>`,
  },
  {
    id: '2810',
    categories,
    title: 'A hot, sore breast',
    newsAuthor: 'Nuvelle feeding advisers',
    timeUpdated: '2026-08-20T23:30:00Z',
    image: 'ice.webp',
    relatedArticles: ['2809', '2301'],
    body: `<p>A part of your breast hurts, is hot and hard, and you feel as if you were getting the flu. It is probably an inflammation. <strong>Go on
      feeding as usual: the milk is good for your baby.</strong> Cool the breast, rest, and have it looked at if it isn't better after a day.</p>
      <p>On light skin you see a red patch. On dark skin you may only feel the warmth.</p>
      <h2>Call a doctor today</h2>
      <ul>
        <li>if you have a fever or shiver, and it doesn't get better within twelve hours</li>
        <li>if you feel very ill</li>
        <li>if there is pus, or a lump that stays</li>
        <li>if the nipple is cracked and looks infected</li>
      </ul>
      <p>You may need antibiotics. There are some that go well with breastfeeding.</p>
      <h2>What helps now</h2>
      <ul>
        <li>Something cold, wrapped in a cloth, for ten minutes after each feed</li>
        <li>Ibuprofen or paracetamol, if you can usually take them</li>
        <li>Feeding as often as your baby likes, not more. Pumping the breast empty makes it swell.</li>
        <li>A soft bra, or none</li>
        <li>Bed, water, and somebody else for everything else</li>
      </ul>
      <h2>What to leave</h2>
      <p>Don't press or knead the hard place. Strokes as light as on a cat, towards the armpit, are enough. Don't stop feeding from one day to the
      next: that can make it worse.</p>
      <h2>How to keep it from coming back</h2>
      <p>Let your baby drink as it likes, on both sides in turn, without long gaps from one day to the next. Look whether a bra, a sling or the strap
      of a bag presses. Have sore nipples seen to early. And take the flu-like day as a message: you have been doing too much.</p>
      <p>If it comes back in the same place, ask to have the breast looked at with a scan.</p>`,
  },
  {
    id: '2811',
    categories,
    title: 'Giving the bottle',
    newsAuthor: 'Nuvelle feeding advisers',
    timeUpdated: '2026-06-08T11:45:00Z',
    image: 'bottle.webp',
    relatedArticles: ['2808', '2812'],
    body: `<p>Your baby grows well with formula, and you don't owe anybody a reason. What matters is clean bottles, hot water, the right amount of
      powder, and a lap.</p>
      <h2>Making a bottle</h2>
      <ol>
        <li>Wash your hands. Bottle and teat are clean and have been boiled or steamed.</li>
        <li>Boil fresh water and let it stand for no more than half an hour. It should still be 70 °C, because the powder itself can hold germs.</li>
        <li>First the water, then the powder: level scoops, as many as the packet says.</li>
        <li>Close, shake, and cool under running water until a drop on your wrist feels neither warm nor cold.</li>
      </ol>
      <p>Make each bottle fresh. Throw away what is left two hours after the feed began.</p>
      <p><strong>Never add more powder to make it fill better, or more water to make it last.</strong> Both can make your baby ill. If money is short,
      ask your midwife: there is help.</p>
      <h2>Feeding slowly</h2>
      <ul>
        <li>Hold your baby upright and the bottle almost level.</li>
        <li>Let it take the teat itself, and have a pause now and then.</li>
        <li>Stop when it turns away. It doesn't have to be empty.</li>
        <li>Don't prop up the bottle and leave. Your baby can choke.</li>
      </ul>
      <h2>How much?</h2>
      <p>In the first days a few spoonfuls, after a week about 150 to 200 millilitres a day for each kilo of your baby, shared out over six to eight
      feeds or more. The packet gives a guide, your baby the answer: some drink little and often. Enough wet nappies and a baby that grows say more
      than an empty bottle.</p>
      <h2>Which one?</h2>
      <p>Any first infant formula will do for the whole first year; dear ones aren't better. Cow's milk, plant drinks and home-made mixtures aren't
      enough for a baby.</p>
      <h2>A bit of both</h2>
      <p>Breast and bottle go together. If you want to keep your milk, change one feed at a time.</p>`,
  },
  {
    id: '2812',
    categories,
    title: 'Feeding at three in the morning',
    newsAuthor: 'Nuvelle mothers',
    timeUpdated: '2026-12-16T03:00:00Z',
    image: 'night-feed.webp',
    relatedArticles: ['2404', '2803', '2802'],
    body: `<p>You aren't the only one awake. In this street, in this town, in this minute there are others who sit in the half-dark with a small warm
      weight on their arm. New babies have small stomachs and need milk at night, for months. Nothing has gone wrong.</p>
      <h2>So that both of you go back to sleep</h2>
      <ul>
        <li>Light as little as you can: a small warm lamp, no ceiling light.</li>
        <li>Don't talk much. Day is for chatting.</li>
        <li>Change the nappy before the second breast or the second half of the bottle, not after it.</li>
        <li>Skip the nappy if it is only wet.</li>
      </ul>
      <h2>Stay safe</h2>
      <p>If your eyes are closing, don't sit on the sofa or in an armchair. Feed in a bed without pillows and covers near your baby, or wake somebody
      up. Afterwards your baby goes on its back into its own cot.</p>
      <h2>Share the night</h2>
      <p>If somebody else can give one feed, sleep through that one with a closed door. Four hours in one piece do more for you than six in bits. If
      you breastfeed, they can bring the baby, change it and take it back.</p>
      <h2>When will it end?</h2>
      <p>Some babies sleep for five hours at a stretch at three months, many not before a year. It says nothing about what you do, what you feed or
      how good your baby is. Cereal in the bottle doesn't make it sleep longer, and it can choke on it.</p>
      <h2>The thoughts that come at this hour</h2>
      <p>They are larger than in the daytime. Don't decide anything between midnight and six. If the thoughts frighten you, or you think that
      everybody would be better off without you, call somebody now, not in the morning.</p>
      <blockquote>I counted lit windows. There were four. I called them the night shift.</blockquote>`,
  },
];
