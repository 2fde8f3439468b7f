import type { Article } from '../../types';

const categories = ['2536407'];

export const theBirth: readonly Article[] = [
  {
    id: '2206',
    categories,
    title: 'How a birth goes, hour by hour',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-11-12T13:20:00Z',
    image: 'sunrise.webp',
    relatedArticles: ['2201', '2205', '2207'],
    sources: ['rotherham-labour'],
    checkedOn: '2026-12-24',
    keywords: 'birth',
    body: `<p>A first labour often takes 6 to 18 hours from the time when contractions are strong and regular, a second one about half of that. There
      is a long beginning, a hard middle and a short end, with far more rest in between than films ever show.</p>
      <h2>1. Getting going</h2>
      <p>The neck of your womb softens, shortens and opens the first few centimetres. This can take a night or two, with breaks. It's best spent at
      home: in your own bed, in the bath, with a series and some soup.</p>
      <h2>2. Opening up</h2>
      <p>Now contractions come every three to five minutes and need all your attention. In between there is nothing: no pain, a sip of water,
      sometimes sleep. Standing, kneeling and leaning forward help your baby find the way. A midwife listens to the heartbeat again and again.</p>
      <p>Just before the end many women say "I can't do this any more". Midwives like to hear it. It usually means that you nearly have.</p>
      <h2>3. Pushing</h2>
      <p>With a first baby this can take up to three hours, with later ones often minutes. It feels as if you badly need a poo. Some women do one, and
      nobody minds. It burns as the head comes out. The midwife will ask you to pant instead of pushing, so that your skin has time to stretch.</p>
      <h2>4. The placenta</h2>
      <p>It follows within half an hour to an hour, soft and without bones. An injection speeds it up, and means that you lose less blood.</p>
      <h2>If things slow down</h2>
      <p>That happens, and it isn't your fault. Often it helps to change position, empty your bladder, rest or eat something. If not, there is a drip,
      there are instruments, and sometimes there is a caesarean. You should be told why, and you should be asked.</p>`,
  },
  {
    id: '2205',
    categories,
    title: 'What helps with the pain',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-09-21T11:00:00Z',
    image: 'breathe.webp',
    relatedArticles: ['2206', '2202'],
    sources: ['barking-pain-relief'],
    checkedOn: '2026-12-24',
    keywords: `
      pain relief, help contractions pain, birth pain, birth painkiller,
      contractions pain relief
    `,
    body: `<p>There is more than one way, and you can combine them, switch or stop whenever you like. Having an epidural isn't giving up, and doing
      without isn't a competition.</p>
      <table>
        <tr><th>What</th><th>For</th><th>Against</th></tr>
        <tr><td>Warm water, movement, massage</td><td>Always there, no side effects</td><td>Takes the edge off, not the pain</td></tr>
        <tr><td>TENS: small electric pulses on your back</td><td>You control it yourself</td><td>Helps mostly early on; not in the bath</td></tr>
        <tr><td>Gas to breathe in</td><td>Works within half a minute, wears off as fast</td><td>Can make you feel sick or dizzy</td></tr>
        <tr><td>An injection of a strong painkiller</td><td>Lets you rest for a few hours</td><td>Can make you and your baby sleepy</td></tr>
        <tr><td>Epidural</td><td>Takes away most or all of the pain</td><td>You may not be able to walk; pushing can take longer</td></tr>
      </table>
      <p>Ask beforehand what is on offer where you are giving birth, and whether you can get an epidural there at night.</p>
      <h2>Breathing that you can learn tonight</h2>
      <ol>
        <li>As it starts, breathe out and drop your shoulders.</li>
        <li>Breathe in through your nose, as much as comes by itself.</li>
        <li>Breathe out through loose lips, long and low, as if you were cooling soup. Make as much noise as you like.</li>
        <li>After four or five breaths you are over the top.</li>
      </ol>
      <p>Keep your jaw loose. It sounds odd, but it helps the rest of you let go.</p>
      <h2>Say so when it's too much</h2>
      <p>Pain that you can cope with is one thing, suffering is another. If you feel panic, or that nobody is helping you, say: "I need something
      now." If you can still feel pain with an epidural, say that, too. It can be adjusted.</p>`,
  },
  {
    id: '2211',
    categories,
    title: 'Can I eat during labour?',
    timeUpdated: '2026-02-11T08:00:00Z',
    image: 'banana.webp',
    sources: ['anaesthetists-eating'],
    checkedOn: '2026-12-24',
    keywords: 'eat birth',
    body: `<p>Yes, if you feel like it and your midwife has no reason against it. Small, light snacks and plenty to drink.</p>`,
  },
  {
    id: '2207',
    categories,
    title: 'The first hour with your baby',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-06-15T07:00:00Z',
    image: 'first-hour.webp',
    gallery: ['baby.webp', 'hand-in-hand.webp'],
    relatedArticles: ['2809', '2802', '2209'],
    sources: ['wye-valley-birth', 'aap-skin-to-skin', 'who-infant-feeding', 'nhs-honey'],
    checkedOn: '2026-12-24',
    keywords: 'skin to skin',
    body: `<p>Your baby belongs on your chest, skin to skin, with a warm towel over you both. Keep their face in view and their nose and mouth free,
      and have somebody beside you who is awake. Weighing, measuring and dressing can wait for an hour. Your skin keeps your baby warm and steadies
      their breathing, and it helps your womb to contract.</p>
      <h2>What you will see</h2>
      <p>A wet, crumpled person, perhaps with a pointed head and bluish hands. The head rounds out within days, the hands get their colour within
      hours. If the lips or tongue are blue, or your baby goes floppy, call for help at once. Some babies cry, others just look around. </p>
      <h2>What happens around you</h2>
      <ul>
        <li>The cord is cut once it has stopped pulsing, after at least a minute.</li>
        <li>Somebody checks your baby's colour, heart, breathing and muscles after one minute and after five. Your baby can stay where they are.</li>
        <li>You are asked whether your baby may have vitamin K, which protects against rare but dangerous bleeding.</li>
        <li>Your tummy is pressed and your pads are checked, to make sure that you aren't losing too much blood.</li>
      </ul>
      <h2>The first feed</h2>
      <p>Many babies find the breast by themselves within the hour, if you give them time. The first milk is thick and golden, and a teaspoonful is a
      meal. Give nothing else, neither water nor honey. If you don't want to breastfeed, this hour is just as good for you, with a bottle.</p>
      <h2>If it can't be like that</h2>
      <p>Sometimes you or your baby need help first. Then your partner or friend can open their shirt, and your hour comes later. Skin to skin still
      works on the second day, and in the second week.</p>
      <h2>If you don't feel a rush of love</h2>
      <p>Many women feel tired, astonished, or not much at all. It says nothing about the mother you will be.</p>`,
  },
];
