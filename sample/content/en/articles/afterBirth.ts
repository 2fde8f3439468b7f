import { picture } from '../../picture';
import type { Article } from '../../types';

const categories = ['2536426'];

export const afterBirth: readonly Article[] = [
  {
    id: '2301',
    categories,
    title: "After the birth: signs that can't wait",
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-12-17T21:45:00Z',
    image: 'ambulance.webp',
    relatedArticles: ['2302', '2101', '2605'],
    sources: [
      'cdc-warning-signs',
      'kent-bleeding',
      'royal-free-cauda-equina',
      'east-midlands-red-flags',
      'nhs-stroke',
    ],
    checkedOn: '2026-12-24',
    keywords: `
      urgent, I can't breathe, chest, heavy blood, heart racing, leg, leg pain, after birth ill,
      after birth leg, leg swelling, red leg, hot leg, leg lump, fever, I fever, after birth fever,
      after birth not breathe, caesarean not breathe, after birth vomit, blood, headache,
      I faint, pee pain, blood clots, pad blood, pad, after birth
    `,
    body: `<p><strong>Call the emergency number of your country</strong> if, at any time in the first year after the birth,</p>
      <ul>
        <li>you soak a large pad within an hour, or pass clots bigger than a plum</li>
        <li>you have chest pain, are short of breath, cough up blood, faint or have a fit</li>
        <li>one side of your face droops, an arm goes weak or your speech is slurred, even if it passes</li>
        <li>you think of harming yourself or your baby, or see and hear things that other people don't</li>
      </ul>
      <h2>Call your midwife or doctor now, day or night, if</h2>
      <ul>
        <li>one of your legs is painful, warm or swollen, in the calf, thigh or groin</li>
        <li>you have a temperature of 38 °C (100.4 °F) or more, or the shivers</li>
        <li>you pass a clot of three centimetres or more</li>
        <li>your heart races, you get out of breath on the stairs, or you are dizzy again and again</li>
        <li>you have a bad headache, see spots or have pain below your ribs</li>
        <li>your bleeding turns heavy and bright red again, or smells bad</li>
        <li>your tummy hurts more every day</li>
        <li>a wound gets red, hot or wet, or opens up</li>
        <li>it burns when you pee</li>
        <li>you feel that everyone would be better off without you</li>
      </ul>
      <p><strong>Go to a hospital straight away</strong> if you can't pee, can't feel when your bladder is full, or are numb between your legs.</p>
      <h2>Why it can still happen weeks later</h2>
      <p>Your blood clots more easily for about six weeks after the birth, your blood pressure can rise late, and an infection may take days to show.
      Trust what you feel, even if your last check-up was good.</p>
      <h2>Say that you have had a baby</h2>
      <p>Someone who sees you without your baby may not think of it. Start with: "I gave birth … days ago." It changes what they look for.</p>
      <h2>"I don't want to bother anyone"</h2>
      <p>Everybody checks on your baby. You count just as much. Most of the dangerous things after a birth can be treated well, as long as someone
      knows. Show this page to whoever lives with you.</p>`,
  },
  {
    id: '2302',
    categories,
    title: 'Bleeding after the birth',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-10-08T07:40:00Z',
    image: 'drop.webp',
    relatedArticles: ['2301', '2303'],
    sources: ['kent-bleeding'],
    checkedOn: '2026-12-24',
    keywords: 'urgent, blood, after birth heavy blood, lochia, clots, period, pad, after birth',
    body: `<p>You will bleed for about four to six weeks, after a caesarean as well. It starts bright red and heavier than a period, turns brown after
      a week or so, and ends up yellowish white.</p>
      <p><strong>Call the emergency number of your country</strong> if you soak a large pad within an hour, pass clots bigger than a plum, or feel
      faint. <strong>Call your midwife or doctor now, day or night,</strong> if it smells bad, if you have a temperature of 38 °C (100.4 °F) or more,
      if you pass a clot of three centimetres or more, or if it turns heavy and bright red again. Don't wait to see whether rest helps.</p>
      <h2>What you may notice</h2>
      <ul>
        <li>A gush when you get up in the morning. It collected while you were lying down.</li>
        <li>Cramps while you breastfeed, stronger with every child. Your womb is shrinking back.</li>
        <li>A little more blood after a busy day. That's your body sending you back to the sofa.</li>
      </ul>
      <h2>What the colour tells you</h2>
      <p>Bright red is fresh blood, from the place where the placenta was attached. Brown is older. Pink and yellowish white mean that you are nearly
      there. Small clots, up to the size of a grape, are normal in the first days. If it had turned brown and a little red comes back, sit down, have
      a drink and check the time. It should stop within an hour or two. If it doesn't, or if it gets heavy, call now.</p>
      <h2>What you need</h2>
      <p>Large, soft pads that you change every few hours, and underwear that you don't mind staining. Don't use tampons or a cup until the bleeding
      has stopped and you have had your check-up, because of the risk of infection.</p>
      <h2>Your next period</h2>
      <p>If you bottle feed, it often comes after six to eight weeks. If you breastfeed, it can take many months. The first few may be heavier than
      you are used to. And you can get pregnant before you have had one.</p>`,
  },
  {
    id: '2303',
    categories,
    title: 'Stitches, and the first time on the toilet',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-07-30T08:10:00Z',
    image: 'mending.webp',
    relatedArticles: ['2501', '2302'],
    sources: ['nhs-wales-after-birth', 'royal-free-cauda-equina', 'nhs-codeine'],
    checkedOn: '2026-12-24',
    keywords: 'stitches, constipation, fear poo, after birth',
    body: `<p>Most tears and cuts heal within about a month, and the stitches dissolve by themselves. It should hurt a little less each day.
      <strong>If it hurts more, smells or opens up, call your midwife or doctor now, day or night.</strong></p>
      <h2>What feels good</h2>
      <ul>
        <li>Something cold, wrapped in a cloth, for ten minutes at a time in the first days</li>
        <li>Lukewarm water, poured over the sore place while you pee, so that it stings less</li>
        <li>Patting dry instead of rubbing, and changing your pads often</li>
        <li>Lying down rather than sitting. If you sit, choose a soft, flat cushion, not a ring.</li>
        <li>Paracetamol, and ibuprofen if it normally suits you. You can take both while breastfeeding, but not codeine: it can slow your baby's
        breathing.</li>
      </ul>
      <h2>The first time on the toilet</h2>
      <p>Everybody dreads it, and the stitches hold. Put your feet on a stool, lean forward, hold a clean pad against the sore place, and breathe out.
      Drink plenty, eat fruit and oats, and ask for something to keep your poo soft. Don't strain.</p>
      <h2>How long it takes</h2>
      <p>The first week is the sorest. After two weeks most women can sit through a meal, and after six they hardly think about it. If it still hurts
      to sit, run or have sex after three months, a physiotherapist can help.</p>
      <h2>If you had a deep tear</h2>
      <p>A tear into the muscle around your bottom is repaired in theatre and takes longer. You should get antibiotics, something to soften your poo,
      a physiotherapist, and a check-up after some weeks. If you can't hold in wind or poo, say so. It's common after a tear like that, and it can be
      treated. If it starts suddenly, or you are numb between your legs, go to a hospital straight away.</p>
      <h2>Having a look</h2>
      <p>When you feel ready, use a mirror. It usually looks much better than it feels. If it doesn't, ask your midwife to look, too.</p>`,
  },
  {
    id: '2304',
    categories,
    title: 'The first weeks after a caesarean',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-05-06T17:00:00Z',
    image: 'recovery.webp',
    relatedArticles: ['2209', '2301', '2501'],
    sources: ['nhs-caesarean-recovery', 'cdc-warning-signs', 'nhs-codeine'],
    checkedOn: '2026-12-24',
    keywords: 'caesarean scar, scar, after birth caesarean, after birth',
    body: `<p>You have had major surgery and a newborn on the same day. Give yourself six weeks. Rest a lot, but get up and walk a little every day,
      because that protects you from blood clots. Lift nothing heavier than your baby.</p>
      <p><strong>Call your midwife or doctor now, day or night,</strong> if your wound gets redder, hotter, wet or more painful, if you have a
      temperature of 38 °C (100.4 °F) or more, or if one of your legs is painful, warm or swollen, in the calf, thigh or groin. <strong>Call the
      emergency number of your country</strong> if you have chest pain, are short of breath or soak a large pad within an hour.</p>
      <h2>Getting up</h2>
      <ol>
        <li>Bend your knees and roll onto your side.</li>
        <li>Let your feet hang over the edge.</li>
        <li>Push yourself up with your arms as you breathe out.</li>
        <li>Press a cushion against your scar when you cough, sneeze or laugh.</li>
      </ol>
      ${picture('plaster.webp', 'A plaster and a heart')}
      <h2>Feeding without weight on your tummy</h2>
      <p>Lie on your side with your baby next to you, or hold them under your arm on a cushion.</p>
      <h2>Your scar</h2>
      <p>Wash it with water, pat it dry and let some air get to it. It may feel numb or itchy for months. Once it has healed well, after about six
      weeks, you can massage it gently.</p>
      <h2>Week by week</h2>
      <table>
        <tr><th>When</th><th>What</th></tr>
        <tr><td>Weeks 1 and 2</td><td>Painkillers at set times, but no codeine if you breastfeed; a short walk every day</td></tr>
        <tr><td>Weeks 3 and 4</td><td>Longer walks, light housework</td></tr>
        <tr><td>From week 6</td><td>Driving, once you can brake hard without pain; ask your insurer</td></tr>
        <tr><td>From week 12</td><td>Sport, step by step</td></tr>
      </table>
      <h2>What other people can do</h2>
      <p>Lift your older child up to you. Carry the shopping, the pram and the washing. If you live alone, ask about help at home before you leave the
      ward.</p>`,
  },
];
