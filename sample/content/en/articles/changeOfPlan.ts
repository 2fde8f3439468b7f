import type { Article } from '../../types';

const categories = ['2536408'];

export const changeOfPlan: readonly Article[] = [
  {
    id: '2208',
    categories,
    title: 'If your labour is induced',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-10-13T09:50:00Z',
    image: 'calendar.webp',
    relatedArticles: ['2206', '2205'],
    sources: ['sussex-induction'],
    checkedOn: '2026-12-24',
    keywords: 'induction, overdue',
    body: `<p>Many labours, in some countries one in three, are started with medicine or a small balloon. You will be offered this when waiting seems
      riskier than starting: if you are well past your date, if your waters have broken and nothing happens, or if you or your baby aren't quite well.
      It can take two or three days, so bring a book.</p>
      <p><strong>If you are at home in between, call the maternity ward straight away</strong> if your baby moves less, if you bleed, if your waters
      break, if you have a fever, or if contractions come without a break.</p>
      <h2>How it's done</h2>
      <ol>
        <li>A midwife may first offer a "sweep": with a finger, she loosens the bag of waters from the neck of your womb. It's uncomfortable, and
        sometimes it's all you need.</li>
        <li>Then the neck of your womb is softened, with tablets, a gel or a little balloon. That's the long part. Sometimes you can wait at
        home.</li>
        <li>Once it has opened a little, the bag of waters is broken. That doesn't hurt your baby.</li>
        <li>If contractions don't start by themselves, you get a drip.</li>
      </ol>
      <h2>What's different</h2>
      <p>Contractions can come faster and hurt more, so ask about pain relief early. Your baby's heartbeat is monitored more closely. You can still
      stand, kneel or sit on a ball. Ask for a monitor that lets you move.</p>
      <h2>Before you say yes</h2>
      <ul>
        <li>Why now? What would happen if we waited two days?</li>
        <li>If we wait, how often will my baby and I be checked?</li>
        <li>What will we do if it doesn't work?</li>
      </ul>
      <p>It's an offer. You can accept it, turn it down, or think about it overnight.</p>
      <h2>If you are disappointed</h2>
      <p>Perhaps you had pictured it differently: waking up at night, the drive, the surprise. You can be sad about that and still have a good
      birth.</p>`,
  },
  {
    id: '2209',
    categories,
    title: 'Caesarean birth',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-08-31T12:10:00Z',
    image: 'hospital.webp',
    relatedArticles: ['2304', '2014', '2603'],
    sources: ['guys-caesarean'],
    checkedOn: '2026-12-24',
    keywords: 'caesarean',
    body: `<p>A caesarean is a birth. You are usually awake, you feel tugging but no pain, and you see your baby within ten minutes or so. The whole
      operation takes less than an hour, and somebody can nearly always sit with you.</p>
      <h2>What it's like</h2>
      <ol>
        <li>An injection in your back numbs you from the chest down. Your legs feel warm and heavy.</li>
        <li>A thin tube empties your bladder, and a screen goes up in front of you. You can ask for it to be lowered when your baby comes.</li>
        <li>The cut is about as long as your hand, just above your pubic hair.</li>
        <li>It feels, women say, as if somebody were doing the washing-up in your tummy.</li>
        <li>While you are being stitched, your baby can lie on your chest.</li>
      </ol>
      <h2>You can have wishes here, too</h2>
      <p>Music. Silence. To be told what is happening, or not to be. To find out for yourself whether it's a boy or a girl. Skin to skin in the
      operating theatre.</p>
      <h2>If it was an emergency</h2>
      <p>Then there may have been running, a lot of hands, and no time to explain. Sometimes a woman is put to sleep and misses the first minutes. If
      that happened to you, ask somebody in the following days to tell you what was done and why. You have a right to know, even years later.</p>
      <h2>Afterwards</h2>
      <p>You will stay for one to four days. Getting up on the first day hurts, and protects you from blood clots. Take your painkillers before it
      gets bad. For the first weeks, lift nothing heavier than your baby.</p>
      <p><strong>Call the ward now, day or night,</strong> if your wound gets red, hot or wet, or if you have a temperature of 38 °C (100.4 °F) or
      more. <strong>Call the emergency number of your country</strong> if you have chest pain or are short of breath.</p>
      <blockquote>Somebody asked if I was sad not to have given birth. I said: what do you think this is?</blockquote>`,
  },
];
