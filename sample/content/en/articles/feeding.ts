import type { Article } from '../../types';

const categories = ['3600112'];

export const feeding: readonly Article[] = [
  {
    id: '2808',
    categories,
    title: 'Is my baby getting enough milk?',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-12-05T05:15:00Z',
    image: 'milk.webp',
    relatedArticles: ['2805', '2809', '2811'],
    sources: ['barking-breastfeeding'],
    checkedOn: '2026-12-24',
    keywords: 'feed, eat, enough, enough milk, not gaining weight, baby',
    body: `<p>Watch your baby, not the clock. If they feed eight to twelve times in 24 hours, you can hear them swallow, they let go by themselves,
      and there are six heavy wet nappies a day from the fifth day on, then they are getting enough.</p>
      <h2>Call your midwife today if your baby</h2>
      <ul>
        <li>has fewer wet nappies than that</li>
        <li>always nods off after a minute. If they are so sleepy that they miss feeds, see a doctor now, day or night.</li>
        <li>feeds for an hour and still isn't satisfied, again and again</li>
        <li>has lost more than a tenth of their weight, or isn't back to their birth weight after two to three weeks</li>
      </ul>
      <h2>Signs that fool people</h2>
      <p>Soft breasts, a pump that yields only a little, a baby who wants to feed every half hour in the evening: none of these means that you are
      short of milk. Many babies fill up for the night. And now and then they want far more for two or three days. That's how they order tomorrow's
      milk.</p>
      <h2>If you want to make more</h2>
      <ul>
        <li>Offer the breast more often, and both sides.</li>
        <li>Squeeze your breast gently when the sucking slows down.</li>
        <li>Spend an afternoon in bed together, skin to skin, while you are wide awake.</li>
        <li>Ask somebody who knows about breastfeeding to watch a feed. Most problems come from the way the baby latches on.</li>
      </ul>
      <h2>If it really isn't enough</h2>
      <p>Then your baby needs something extra, and needs it now: your own milk from a pump, donor milk or formula. It isn't the end of breastfeeding,
      and you haven't failed. A baby with a full tummy has more strength to suck.</p>
      <p>Mothers who help other mothers run groups in many countries and languages. You can find one at <a href="https://llli.org">llli.org</a>.</p>`,
  },
  {
    id: '2809',
    categories,
    title: 'When breastfeeding hurts',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-10-30T16:00:00Z',
    image: 'nursing.webp',
    relatedArticles: ['2810', '2808', '2811'],
    sources: ['nhs-wales-sore-nipples', 'nhs-codeine'],
    checkedOn: '2026-12-24',
    keywords: 'breastfeeding pain, nipple, nipple pain, cracked nipple, breast pain',
    body: `<p>A tug in the first few seconds is normal in the first week. Pain that lasts through the feed, cracks and blood are not. Most likely your
      baby doesn't have enough of your breast in their mouth. That can nearly always be put right, often within a day.</p>
      <p><strong>Call your midwife or doctor now, day or night,</strong> if you have a temperature of 38 °C (100.4 °F) or more, or the shivers. Call
      today if part of your breast is hot and hard.</p>
      <h2>Try it like this</h2>
      <ol>
        <li>Hold your baby close, tummy to tummy, with ear, shoulder and hip in one line.</li>
        <li>Start with their nose, not their mouth, opposite your nipple.</li>
        <li>Wait until their mouth is wide open, as if for a yawn, and the head tips back a little.</li>
        <li>Bring your baby to your breast, chin first. Don't bring your breast to your baby.</li>
      </ol>
      <p>It's right when their chin is pressed into your breast, their nose is free, their cheeks are round, and you can see more of your areola above
      the top lip than below the bottom one.</p>
      <p>If it still hurts after a few breaths, slip a finger into the corner of their mouth, take them off and start again.</p>
      <h2>For sore nipples</h2>
      <ul>
        <li>A few drops of milk after the feed, and fresh air</li>
        <li>Start on the side that hurts less.</li>
        <li>Take paracetamol or ibuprofen half an hour before, if they normally suit you, but no codeine: it can slow your baby's breathing.</li>
      </ul>
      <h2>Let somebody watch</h2>
      <p>Ask your midwife or a breastfeeding adviser to sit with you for one whole feed. If it still hurts, she can look for other causes, such as
      thrush or a tongue-tie.</p>
      <h2>You can stop</h2>
      <p>Every feed counts, and so do you. If you dread each one, you can pump, combine, or change to the bottle. Your baby needs milk and needs you,
      and will have both.</p>`,
  },
  {
    id: '2810',
    categories,
    title: 'Mastitis: a hot, sore breast',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-08-20T23:30:00Z',
    image: 'ice.webp',
    relatedArticles: ['2809', '2301'],
    sources: ['abm-mastitis', 'cdc-warning-signs'],
    checkedOn: '2026-12-24',
    keywords: 'mastitis, breast lump, breast hot, breast fever, breast red',
    body: `<p>Part of your breast hurts, feels hot and hard, and you ache as if you were coming down with flu. It's probably mastitis, an
      inflammation. <strong>Keep feeding as usual: your milk is still good for your baby.</strong> Cool your breast, rest, and call your midwife or
      doctor today.</p>
      <p>On light skin there is often a red patch. On dark skin you may feel it rather than see it.</p>
      <p><strong>If you have a temperature of 38 °C (100.4 °F) or more, the shivers, or feel very ill, call your midwife or doctor now, day or
      night.</strong></p>
      <h2>Call a doctor today if</h2>
      <ul>
        <li>there is pus, or a lump that won't go away</li>
        <li>your nipple is cracked and looks infected</li>
      </ul>
      <p>You may need antibiotics. There are some that you can take while breastfeeding.</p>
      <h2>What helps now</h2>
      <ul>
        <li>Something cold, wrapped in a cloth, for ten minutes after each feed</li>
        <li>Ibuprofen or paracetamol, if they normally suit you</li>
        <li>Feeding as often as your baby wants, and no more. Pumping your breast empty makes the swelling worse.</li>
        <li>A soft bra, or none</li>
        <li>Bed, water, and somebody else for everything else</li>
      </ul>
      <h2>What to avoid</h2>
      <p>Don't massage the hard spot or squeeze it. If you want to do something, stroke as lightly as you would stroke a cat, towards your armpit. And
      don't stop breastfeeding from one day to the next, because that can make it worse.</p>
      <h2>So that it doesn't come back</h2>
      <p>Avoid long gaps between feeds. Check whether a bra, a sling or the strap of a bag is pressing on you. Have sore nipples looked at early. If
      it keeps coming back in the same place, ask for a scan of your breast.</p>`,
  },
  {
    id: '2811',
    categories,
    title: 'Bottle feeding',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-06-08T11:45:00Z',
    image: 'bottle.webp',
    relatedArticles: ['2808', '2812'],
    sources: ['nhs-making-a-feed', 'who-infant-feeding', 'nhs-honey'],
    checkedOn: '2026-12-24',
    keywords: 'bottle, formula milk, stop breastfeeding',
    body: `<p>Your baby will grow well on formula, and you don't owe anyone a reason.</p>
      <h2>Making up a bottle</h2>
      <ol>
        <li>Wash your hands. The bottle and teat should be clean and sterilised.</li>
        <li>Boil fresh water and let it cool for no more than half an hour. It should still be at 70 °C, because the powder itself can carry
        germs.</li>
        <li>Pour in the water first, then the powder: level scoops, as many as the packet says.</li>
        <li>Close it, shake it, and cool it under running water until a drop on your wrist feels neither warm nor cold.</li>
      </ol>
      <p>Make each bottle fresh, and throw away what is left after the feed.</p>
      <p><strong>Never add extra powder to fill your baby up, or extra water to make it last.</strong> Both can make them ill. If money is short, tell
      your midwife. There is help.</p>
      <h2>How much?</h2>
      <p>In the first days it's a few spoonfuls. After a week, about 150 to 200 millilitres a day for each kilo that your baby weighs, in six to eight
      feeds or more. Wet nappies and steady growth tell you more than an empty bottle.</p>
      <h2>Taking it slowly</h2>
      <ul>
        <li>Hold your baby fairly upright, and the bottle almost level.</li>
        <li>Let them take the teat themselves, and pause now and then.</li>
        <li>Stop when they turn away.</li>
        <li>Never prop up a bottle and leave. Your baby could choke.</li>
      </ul>
      <h2>Which one?</h2>
      <p>Any first infant formula will do for the whole first year, and expensive ones are no better. Cow's milk, plant drinks and home-made mixtures
      can't replace it. Give no plain water in the first six months, and no honey in the first year: it can make a baby dangerously ill.</p>
      <h2>A bit of both</h2>
      <p>Breast and bottle go together. If you want to keep up your milk, swap one feed at a time.</p>`,
  },
  {
    id: '2812',
    categories,
    title: 'Feeding at three in the morning',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-12-16T03:00:00Z',
    image: 'night-feed.webp',
    relatedArticles: ['2404', '2803', '2802'],
    sources: ['hse-safe-sleep', 'luton-sleeping'],
    checkedOn: '2026-12-24',
    keywords: 'night feed',
    body: `<p>You aren't the only one awake. In your street, in your town, at this very minute, others are sitting in the half-dark with a small warm
      weight on their arm. New babies have small stomachs and need milk at night, for months. You haven't done anything wrong.</p>
      <h2>So that you both get back to sleep</h2>
      <ul>
        <li>Use as little light as you can: a small, warm lamp, not the ceiling light.</li>
        <li>Save the conversation for the daytime.</li>
        <li>Change the nappy halfway through the feed, not after it.</li>
        <li>If it's only wet, leave it.</li>
      </ul>
      <h2>Stay safe</h2>
      <p>If your eyes are closing, don't sit on the sofa or in an armchair. Feed in a bed, with no pillows or covers near your baby, or wake somebody
      up. Afterwards your baby goes on their back into their own cot. "Safe sleep", below, says when a shared bed is dangerous.</p>
      <h2>Share the night</h2>
      <p>If somebody else can give one feed, sleep through that one behind a closed door. Four hours in one go do more for you than six in bits. If
      you are breastfeeding, they can bring your baby to you, change them and settle them again.</p>
      <h2>When will it end?</h2>
      <p>Some babies sleep for five hours at a stretch at three months, many don't before their first birthday. It has nothing to do with how good
      your baby is, or how good you are. Don't put cereal in the bottle. It doesn't help, and your baby could choke.</p>
      <h2>The thoughts that come at this hour</h2>
      <p>They are bigger than they are by day. Don't decide anything between midnight and six. But <strong>if your thoughts frighten you, or you feel
      that everyone would be better off without you, call somebody now,</strong> not in the morning: <a href="https://findahelpline.com">this list of
      helplines</a> has people in your country who are awake, too. <strong>If you think of taking your life, call the emergency number of your country
      now.</strong></p>
      <blockquote>I used to count the lit windows. There were four. I called them the night shift.</blockquote>`,
  },
  {
    id: '2814',
    categories,
    title: 'Can I drink alcohol while I breastfeed?',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-12-24T22:00:00Z',
    image: 'nursing.webp',
    relatedArticles: ['2803', '2109'],
    sources: ['nhs-breastfeeding-alcohol'],
    keywords: 'breastfeeding alcohol, breastfeeding drink, feed alcohol',
    body: `<p>An occasional drink is unlikely to harm your baby. <strong>Wait two to three hours for each unit before you feed again.</strong> One
      unit is about a small beer, or half a glass of wine. Two units need twice as long, and pumping doesn't speed it up.</p>
      <p><strong>Never sleep beside your baby after you have had a drink,</strong> neither in bed nor on a sofa.</p>`,
  },
];
