import type { Article } from '../../types';

const categories = ['2536407'];

export const theBirth: readonly Article[] = [
  {
    id: '2206',
    categories,
    title: 'How a birth goes, hour by hour',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-11-12T13:20:00Z',
    image: 'sunrise.webp',
    relatedArticles: ['2201', '2205', '2207'],
    body: `<p>A first birth often takes between 8 and 18 hours from the time when contractions are strong and regular, a second one about half of
      that. It has a long beginning, a hard middle and a short end, and you rest in between more often than films show.</p>
      <h2>1. It gets under way</h2>
      <p>The neck of the womb gets soft and short and opens the first few centimetres. This can take a night or two, with pauses. It is the part for
      your own bed, a bath, a series and some soup.</p>
      <h2>2. It opens</h2>
      <p>Now contractions come every three to five minutes and need all your attention. Between them there is nothing: no pain, a sip of water,
      sometimes sleep. Standing, kneeling and leaning forward help your baby to find the way. Someone listens to its heart again and again.</p>
      <p>Just before the end many women say "I can't do this any more". Midwives are glad to hear it. It mostly means that it is nearly done.</p>
      <h2>3. You push</h2>
      <p>With a first baby it can take up to three hours, with later ones often minutes. It feels as if you had to go to the toilet very badly. Some
      women do, and nobody minds. When the head is coming out it burns. The midwife will ask you to breathe instead of pushing, so that the skin has
      time to stretch.</p>
      <h2>4. The placenta</h2>
      <p>Within the next half hour or hour it follows, soft and without bones. An injection makes it quicker and means that you lose less blood.</p>
      <h2>If it stands still</h2>
      <p>It happens, and isn't your fault. Often it helps to change your position, empty the bladder, rest or eat something. If not, there are drips
      and instruments, and sometimes a caesarean. You should be told why, and asked.</p>`,
  },
  {
    id: '2205',
    categories,
    title: 'What helps with the pain',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-09-21T11:00:00Z',
    image: 'breathe.webp',
    relatedArticles: ['2206', '2202'],
    body: `<p>There is more than one way, and you can combine them, change over or stop at any time. Taking an epidural isn't giving up, and going
      without isn't a competition.</p>
      <table>
        <tr><th>What</th><th>Good</th><th>Less good</th></tr>
        <tr><td>Warm water, movement, massage</td><td>Always there, no side effects</td><td>Takes the edge off, not the pain</td></tr>
        <tr><td>Small electric pulses on the back</td><td>You steer it yourself</td><td>Helps mostly in the beginning; not in the bath</td></tr>
        <tr><td>Gas to breathe in</td><td>Works in half a minute, gone as quickly</td><td>Can make you sick or dizzy</td></tr>
        <tr><td>An injection of a strong painkiller</td><td>Lets you rest for some hours</td><td>Can make you and your baby sleepy</td></tr>
        <tr><td>Epidural</td><td>Takes most or all of the pain</td><td>You may not be able to walk; pushing can take longer</td></tr>
      </table>
      <p>Ask beforehand what there is where you will give birth, and whether the epidural is there at night as well.</p>
      <h2>Breathing that you can learn tonight</h2>
      <ol>
        <li>When it begins, breathe out and let your shoulders fall.</li>
        <li>In through the nose, as much as comes by itself.</li>
        <li>Out through a loose mouth, long and low, as if you blew on hot soup. A deep sound is welcome.</li>
        <li>After four or five breaths you are over the top.</li>
      </ol>
      <p>A loose jaw makes a loose pelvis. It sounds odd and is worth trying.</p>
      <h2>Say it when it is too much</h2>
      <p>Pain that you can cope with is one thing, suffering is another. If you feel panic, or that nobody helps you, say: "I need something now." If
      you have pain through an epidural, say it, too: it can be set right.</p>`,
  },
  {
    id: '2211',
    categories,
    title: 'May I eat during labour?',
    timeUpdated: '2026-02-11T08:00:00Z',
    image: 'banana.webp',
    body: `<p>Yes, if you feel like it and your midwife sees no reason against it: small, light things, and plenty to drink.</p>`,
  },
  {
    id: '2207',
    categories,
    title: 'The first hour with your baby',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-06-15T07:00:00Z',
    image: 'first-hour.webp',
    gallery: ['baby.webp', 'hand-in-hand.webp'],
    relatedArticles: ['2809', '2802', '2209'],
    body: `<p>Your baby belongs on your chest, skin to skin, with a warm cloth over you both. Weighing, measuring and dressing can wait for an hour.
      It keeps your baby warm and steadies its breathing, and it helps your womb to contract.</p>
      <h2>What you will see</h2>
      <p>A wet, crumpled person, perhaps with a pointed head and blue hands. The head gets round within days, the hands turn pink or brown within
      hours. Some babies cry, others only look around. In the first hour most are wide awake.</p>
      <h2>What happens around you</h2>
      <ul>
        <li>The cord is cut when it has stopped beating, after a minute at least.</li>
        <li>Someone looks at your baby's colour, heart, breath and muscles after one and five minutes. It can stay where it is.</li>
        <li>You are asked whether your baby may have vitamin K. It protects against rare, dangerous bleeding.</li>
        <li>Your belly is pressed and your pads are looked at, to see that you don't lose too much blood.</li>
      </ul>
      <h2>The first feed</h2>
      <p>Many babies look for the breast by themselves within the hour. Leave them time. The first milk is thick and golden, a teaspoon is a meal. If
      you don't want to breastfeed, skin to skin is just as good for you, with a bottle.</p>
      <h2>If it can't be like that</h2>
      <p>Sometimes you or your baby need help first. Then your partner or friend can open their shirt, and your hour comes later. It isn't lost: skin
      to skin works on the second day, and in the second week.</p>
      <h2>If you don't feel a great love</h2>
      <p>Many women feel tired, astonished, or nothing much. That is no sign of how you will be as a mother.</p>`,
  },
];
