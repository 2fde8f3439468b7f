import type { Article } from '../../types';

const categories = ['2536408'];

export const changeOfPlan: readonly Article[] = [
  {
    id: '2208',
    categories,
    title: 'When labour is started for you',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-10-13T09:50:00Z',
    image: 'calendar.webp',
    relatedArticles: ['2206', '2205'],
    body: `<p>Many births, in some countries one in three, are started with medicine or a small balloon. It is offered when waiting seems riskier than
      beginning: some ten days past the date, when the waters have broken and nothing happens, or when you or your baby aren't quite well. It can take
      two or three days, so bring a book.</p>
      <h2>How it is done</h2>
      <ol>
        <li>A midwife may first offer to loosen the bag of waters from the neck of the womb with a finger. It is uncomfortable and sometimes
        enough.</li>
        <li>Then the neck of the womb is made soft, with tablets, a gel or a little balloon. That is the long part. Sometimes you can wait at
        home.</li>
        <li>When it is open a little, the bag of waters is opened, which doesn't hurt your baby.</li>
        <li>If contractions don't come by themselves, you get a drip.</li>
      </ol>
      <h2>What is different</h2>
      <p>The contractions can come faster and hurt more, so ask early about pain relief. Your baby's heart is watched more closely. You can still
      stand, kneel or sit on a ball: ask for the kind of belt that lets you move.</p>
      <h2>Before you say yes</h2>
      <ul>
        <li>Why now? What would happen if we waited for two days?</li>
        <li>How often would my baby and I be checked while we wait?</li>
        <li>What will we do if it doesn't work?</li>
      </ul>
      <p>It is an offer. You may take it, decline it or think about it.</p>
      <h2>Call at once</h2>
      <p>If you are at home in between: <strong>call if your baby moves less, if you bleed, if your waters break, if you have a fever, or if the
      contractions come without a pause.</strong></p>`,
  },
  {
    id: '2209',
    categories,
    title: 'Born through the belly',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-08-31T12:10:00Z',
    image: 'hospital.webp',
    relatedArticles: ['2304', '2014', '2603'],
    body: `<p>A caesarean is a birth. Mostly you are awake, feel pulling but no pain, and see your baby within ten minutes. The whole operation takes
      less than an hour, and someone can usually sit beside you.</p>
      <h2>How it goes</h2>
      <ol>
        <li>You get an injection in the back that makes you numb from the chest down. Your legs feel warm and heavy.</li>
        <li>A thin tube empties your bladder, and a cloth is hung up in front of you. You can ask to have it lowered when your baby comes.</li>
        <li>The cut is as long as a hand, just above the pubic hair.</li>
        <li>It feels, women say, as if somebody did the washing-up in your belly.</li>
        <li>Your baby can come to your chest while you are being stitched.</li>
      </ol>
      <h2>You can wish for something here, too</h2>
      <p>Music. Silence. To hear what is happening, or not to. Who says first whether it is a boy or a girl. Skin to skin in the operating room.</p>
      <h2>If it had to be quick</h2>
      <p>Then there may have been running, many hands and no time to explain. Sometimes a woman is put to sleep and misses the first minutes. If that
      happened to you, ask in the days after for somebody who tells you what was done and why. You have a right to know, also years later.</p>
      <h2>Afterwards</h2>
      <p>You stay for one to four days. Getting up on the first day hurts and protects you from blood clots. Take the painkillers before it gets bad.
      Lifting nothing heavier than your baby is the rule for the first weeks.</p>
      <p><strong>Call the ward</strong> if the wound gets red, hot or wet, or if you have a fever. <strong>Call the emergency number of your
      country</strong> if you have pain in your chest or get out of breath.</p>
      <blockquote>Someone asked whether I was sad that I hadn't given birth. I said: what do you think this is?</blockquote>`,
  },
];
