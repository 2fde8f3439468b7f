import { picture } from '../../picture';
import type { Article } from '../../types';

const categories = ['3600111'];

export const newborn: readonly Article[] = [
  {
    id: '2801',
    categories,
    title: 'When to call about your baby',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-12-20T03:05:00Z',
    image: 'thermometer.webp',
    relatedArticles: ['2804', '2807', '2808'],
    body: `<p><strong>If something feels wrong to you, call.</strong> You know your baby better than anyone, and no midwife or doctor will be annoyed
      by a parent who asks too early.</p>
      <h2>Call the emergency number of your country</h2>
      <ul>
        <li>if your baby isn't breathing, stops for a while, or fights for every breath</li>
        <li>if the lips or tongue are blue, or the skin is grey or very pale. On dark skin, look at the tongue, the gums and the palms.</li>
        <li>if you can't wake your baby, or it hangs in your arms like a cloth</li>
        <li>if your baby has a fit</li>
        <li>if there are dark spots on the skin that don't fade when you press a glass on them</li>
      </ul>
      <h2>See a doctor today, also at night</h2>
      <ul>
        <li>if your baby is younger than three months and has 38 °C or more</li>
        <li>if it is colder than 36 °C and doesn't get warm on your skin</li>
        <li>if it leaves out several feeds, or takes less than half of what it usually takes</li>
        <li>if there has been no wet nappy for twelve hours</li>
        <li>if it vomits green, or there is blood in the nappy</li>
        <li>if it turns yellow on its first day, or is yellow and hard to wake for feeds</li>
        <li>if its cry is new: very high, weak, or without end</li>
      </ul>
      <h2>What to say</h2>
      <p>"My baby is … days old. I'm calling because … . It began at … . The last feed was at … ." Have the thermometer and the last nappy at hand.
      Ask at the end: "When should I call again?"</p>
      <h2>What is mostly harmless</h2>
      <p>Sneezing, hiccups, a little milk that comes back up, cold hands, peeling skin, crossed eyes, small white dots on the nose, startling with
      both arms.</p>
      <p><small>If you don't know the emergency number, dial <a href="tel:112">112</a>: most mobile phones put you through.</small></p>`,
  },
  {
    id: '2802',
    categories,
    title: 'The first night at home',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-12-02T22:40:00Z',
    image: 'first-night.webp',
    relatedArticles: ['2803', '2804', '2812'],
    body: `<p>It will be loud, short and strange, and that is how it should be. Your baby wants to be fed every two or three hours, often more, and
      nowhere but on you. You can't spoil a newborn by holding it.</p>
      <h2>The plan for tonight</h2>
      <ul>
        <li>Feed, change, hold, put down, sleep. Whatever else there is can wait for the day.</li>
        <li>Put water, something to eat, nappies and a small lamp beside your bed.</li>
        <li>If there are two of you, take turns: one sleeps with earplugs until two o'clock, then the other.</li>
        <li>Don't look at the clock each time. Your tiredness doesn't get better by counting.</li>
      </ul>
      <h2>Noises</h2>
      <p>Newborn babies grunt, squeak, snort and breathe in fits and starts, with little pauses of some seconds. That is usual. Wait for a moment
      before you pick yours up: it may be asleep.</p>
      <p><strong>Call the emergency number of your country</strong> if a pause is longer than ten seconds or so and doesn't end when you touch your
      baby, or if the lips turn blue.</p>
      <h2>If it only sleeps on your chest</h2>
      <p>Most do. Let it fall asleep there, wait ten minutes until the arms are heavy, and put it down, bottom first and head last. If you feel your
      own eyes closing, put your baby in its cot first, even if it complains. Never fall asleep with it on a sofa or in an armchair.</p>
      <h2>If you cry, too</h2>
      <p>Around the third day the milk comes, the hormones go, and many women weep over a sock. It passes within two weeks. If it doesn't, tell your
      midwife.</p>`,
  },
  {
    id: '2803',
    categories,
    title: 'Sleeping safely',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-11-25T19:30:00Z',
    image: 'moon.webp',
    relatedArticles: ['2802', '2812'],
    body: `<p>On the back, in its own cot, in your room: that is the safest way for a baby to sleep, by day and by night, for at least the first six
      months. Sudden infant death is rare, and these few things make it much rarer still.</p>
      <h2>The cot</h2>
      <ul>
        <li>A firm, flat mattress with a sheet that fits</li>
        <li>Nothing else: no pillow, no duvet, no bumper, no soft toys</li>
        <li>A baby sleeping bag, or a thin blanket tucked in below the arms, with the feet at the foot of the cot</li>
        <li>A room of 16 to 20 °C, and no hat indoors. Feel the neck: it should be warm, not damp.</li>
      </ul>
      <h2>No smoke</h2>
      <p>It is the strongest thing that you can do, also for those who visit.</p>
      <h2>If your baby sleeps in your bed</h2>
      <p>Many families do it, planned or not. Then make it as safe as you can: your baby on its back, away from pillows and covers, not between two
      people, and where it can't fall.</p>
      <p><strong>Never share a bed</strong> if you or anyone in it smokes, has drunk alcohol, or has taken something that makes sleepy, or if your
      baby was born before week 37 or weighed less than 2.5 kilos.</p>
      <p><strong>Never sleep with your baby on a sofa or in an armchair.</strong> If you are afraid of nodding off while you feed at night, a cleared
      bed is safer than a chair.</p>
      <h2>The car seat</h2>
      <p>It is for the car. When you arrive, take your baby out and lay it flat, even if it wakes.</p>
      <h2>And you?</h2>
      <p>If you lie awake to watch your baby breathe, every night and for hours, that is more than care. Tell somebody. It can be helped.</p>`,
  },
  {
    id: '2804',
    categories,
    title: 'When the crying does not stop',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-11-19T02:55:00Z',
    image: 'crying.webp',
    relatedArticles: ['2801', '2605', '2802'],
    body: `<p><strong>If you can't bear it any longer, put your baby on its back in the cot, close the door and go into another room for ten
      minutes.</strong> Your baby is safe there. Crying doesn't hurt it. Being shaken does, and it can kill. Call someone, or just breathe.</p>
      <h2>Is it ill?</h2>
      <p>Call a doctor if your baby is hot (38 °C or more), limp, vomits green, won't drink, or cries in a way that you have never heard. Look also
      whether a hair has wound itself round a toe or a finger.</p>
      <h2>One thing after the other</h2>
      <ol>
        <li>Hungry? Offer milk, even if the last feed was an hour ago.</li>
        <li>Nappy? Too warm? Something that pinches?</li>
        <li>Skin to skin, in the dark.</li>
        <li>Movement: a sling, a pram, a slow dance.</li>
        <li>A steady noise: the shower, the extractor hood, a low "shhh".</li>
        <li>Nothing at all. Some babies have had too much of everything and want quiet.</li>
      </ol>
      <p>Give each of them five minutes. Changing every ten seconds makes you both nervous.</p>
      ${picture('lullaby.webp', 'A teddy bear under a moon')}
      <h2>It will get better</h2>
      <p>All over the world babies cry more from the second week on, the most at about six weeks, often in the evening, and much less after three or
      four months. Some cry for five hours a day although they are healthy, and although their parents do everything right.</p>
      <h2>Share it</h2>
      <p>Make a list of two people whom you may ring at any time. Everyone who looks after your baby should know the rule: put it down, walk away,
      never shake.</p>
      <blockquote>I sat on the edge of the bath with the door closed and cried, too. After eight minutes I could go back in.</blockquote>`,
  },
  {
    id: '2805',
    categories,
    title: 'What is in the nappy',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-09-08T10:20:00Z',
    image: 'nappy.webp',
    relatedArticles: ['2808', '2807'],
    body: `<p>Nappies tell you whether your baby gets enough milk. From the fifth day on there should be at least six wet ones in a day, heavy ones,
      and in the first weeks mostly two or more with yellow poo.</p>
      <table>
        <tr><th>Day</th><th>Wet</th><th>Poo</th></tr>
        <tr><td>1 and 2</td><td>1 to 2</td><td>Black and sticky as tar</td></tr>
        <tr><td>3 and 4</td><td>3 or more</td><td>Greenish brown, looser</td></tr>
        <tr><td>From 5</td><td>6 or more</td><td>Yellow, with grains; with formula firmer and browner</td></tr>
      </table>
      <p>If you can't tell whether a nappy is wet, pour three spoons of water into a dry one and feel the weight.</p>
      <h2>Call your midwife today</h2>
      <ul>
        <li>if there are fewer wet nappies than in the table</li>
        <li>if the poo is still black on the fifth day</li>
        <li>if you see orange or pink dust in the nappy after the first days: your baby may need more milk</li>
        <li>if the poo is white or as pale as putty. This is rare and needs a doctor quickly.</li>
        <li>if there is blood in it, or your baby has watery poo again and again</li>
      </ul>
      <h2>Usual, though it looks odd</h2>
      <p>A little blood or white slime from a newborn girl's vagina in the first days: your hormones, wearing off. After six weeks some breastfed
      babies fill a nappy only once a week. If it is soft, all is well.</p>
      <h2>Changing without a fuss</h2>
      <p>Wipe girls from the front to the back, and don't pull back a boy's foreskin. Warm water and a cloth are enough. One hand stays on your baby,
      from the first day on: the day on which they can suddenly roll comes without notice.</p>
      <h2>A sore bottom</h2>
      <p>Water, air and a thick layer of plain cream. If it is bright red with little spots and doesn't get better in three days, ask: it may be
      thrush.</p>`,
  },
  {
    id: '2806',
    categories,
    title: 'Cord, bath and skin',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-07-14T09:15:00Z',
    image: 'bath.webp',
    gallery: ['soap.webp'],
    relatedArticles: ['2805'],
    body: `<p>Newborn babies hardly get dirty. Face, neck, hands and bottom, with warm water and a soft cloth, are enough for most days. A bath once
      or twice a week is plenty, and the first one can wait until you feel like it.</p>
      <h2>The cord</h2>
      <p>Leave it alone. Fold the nappy down below it, keep it dry, and wash it with plain water if something gets on it. It falls off within two
      weeks, and a drop of blood is usual.</p>
      <p><strong>Call your midwife today</strong> if the skin around it is red, warm or swollen, if it smells bad, or if it goes on bleeding.</p>
      <h2>A bath without tears</h2>
      <ol>
        <li>Warm the room and lay out towel, nappy and clothes.</li>
        <li>A hand's breadth of water, 37 °C. Try it with your elbow: neither warm nor cold.</li>
        <li>Your arm under the neck, your hand around the far arm. It can't slip like that.</li>
        <li>Five minutes, without soap in the first weeks.</li>
        <li>Dry the folds: behind the ears, under the chin, in the groin.</li>
      </ol>
      <p>Never let go, not for the phone and not for the door. If you have to leave, your baby comes with you.</p>
      <h2>Skin that worries people</h2>
      <p>Peeling, little white dots, red blotches that wander about, yellow crusts on the head: all of it goes by itself. Blue-grey patches on the
      lower back are common in babies with dark skin and are no bruises; ask your midwife to write them down.</p>
      <p>Blisters, open sores or a red, hot patch that grows should be seen by a doctor on the same day.</p>`,
  },
  {
    id: '2807',
    categories,
    title: 'Yellow skin',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-04-28T08:30:00Z',
    image: 'sunflower.webp',
    relatedArticles: ['2808', '2801'],
    body: `<p>More than half of all babies turn a little yellow on the second or third day. It mostly goes within two weeks, and all they need is
      milk, often.</p>
      <h2>See a doctor or midwife at once</h2>
      <ul>
        <li>if your baby turns yellow <strong>on its first day</strong></li>
        <li>if it is so sleepy that it hardly feeds</li>
        <li>if the yellow gets stronger or reaches the legs</li>
        <li>if the poo is pale, or the urine dark</li>
      </ul>
      <h2>How to see it</h2>
      <p>Go to a window. Press a finger gently on the nose or the forehead and look at the colour that is left when you take it away. On brown or
      black skin look at the white of the eyes, the gums, the palms and the soles.</p>
      <h2>Where it comes from</h2>
      <p>Your baby has more blood cells than it needs outside, and its liver is still learning to clear them away. If the yellow matter in the blood
      rises too high it can harm the brain. That is why it is measured, with a light on the skin or a drop of blood from the heel.</p>
      <h2>If it needs treatment</h2>
      <p>Your baby lies under a blue light for a day or two, in a nappy and with covered eyes. You can take it out to feed, and sit beside it at any
      time.</p>
      <p>Putting your baby in the sun isn't a treatment. It burns and gets too warm quickly.</p>
      <h2>After two weeks</h2>
      <p>If it is still yellow then (three weeks, if it was born early), ask for a blood test. In breastfed babies it is mostly harmless, but a rare
      liver condition should be ruled out.</p>`,
  },
];
