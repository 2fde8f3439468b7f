import { picture } from '../../picture';
import type { Article } from '../../types';

const categories = ['2536381'];

export const myDays: readonly Article[] = [
  {
    id: '2104',
    categories,
    title: 'What to eat, and what to leave out',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-11-09T10:30:00Z',
    image: 'vegetables.webp',
    gallery: ['fruit.webp', 'soup.webp'],
    relatedArticles: ['2105', '2002'],
    sources: ['nhs-wales-food', 'baltic-fish', 'cdc-warning-signs'],
    checkedOn: '2026-12-24',
    keywords: 'eat, eat pregnant, drink, fish, cheese, meat, eggs, coffee, fruit, pregnant',
    body: `<p>You can eat almost everything. A few foods can carry germs or harmful substances, so they are best left until after the birth. If you
      have already eaten one of them, it will very probably be fine. If you have a temperature of 38 °C (100.4 °F) or more, call your midwife or
      doctor now, day or night. If you feel ill, call today.</p>
      <table>
        <tr><th>Leave out</th><th>Have instead</th></tr>
        <tr><td>Unpasteurised milk and cheese; soft cheese with white or blue mould, such as brie or gorgonzola</td><td>Hard cheese, cottage cheese,
        anything cooked until it bubbles</td></tr>
        <tr><td>Raw or pink meat, cold cured meat such as salami, liver, pâté</td><td>Meat that is cooked right through</td></tr>
        <tr><td>Shark, swordfish, marlin; cold-smoked fish; raw shellfish</td><td>Cooked salmon, sardines or cod, twice a week; no more than four tins
        of tuna a week</td></tr>
        <tr><td>Raw eggs, unless you know that they are safe</td><td>Eggs with a firm yolk</td></tr>
        <tr><td>Alcohol</td><td>Anything cold with a slice of lemon</td></tr>
      </table>
      <p>Wash salad, fruit and vegetables well. Wash your hands after touching raw meat, soil or a cat's litter tray. Ask about fish from your own
      waters: herring and wild salmon from the Baltic, for example, are for two or three times a year at most.</p>
      <h2>Coffee and tea</h2>
      <p>Up to 200 milligrams of caffeine a day is fine. That's two mugs of instant coffee, or two to three of black tea. Cola, energy drinks and
      chocolate count, too.</p>
      <h2>How much more do I need?</h2>
      <p>Nothing extra in the first months, and later about as much as two slices of bread and butter a day. Nobody has to eat for two.</p>
      <h2>When money is tight</h2>
      <p>Lentils, beans, eggs, oats, frozen vegetables and tinned fish are as good as anything from a health food shop. Ask your midwife, too. Many
      countries have vouchers or free vitamins for pregnant women.</p>
      <h2>If food is a difficult subject</h2>
      <p>If you don't eat any animal products, you need vitamin B12, and perhaps iron and iodine. If you have ever had an eating disorder, tell your
      midwife. You can be weighed without seeing the number, or not at all.</p>`,
  },
  {
    id: '2105',
    categories,
    title: 'Medicines and vitamins',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-10-06T09:00:00Z',
    image: 'medicine.webp',
    relatedArticles: ['2104'],
    sources: [
      'nhs-medicines',
      'uktis-isotretinoin',
      'wales-valproate',
      'cdc-warning-signs',
      'nhs-poisoning',
    ],
    checkedOn: '2026-12-24',
    keywords: 'medicine, vitamins, vaccination, pregnant',
    body: `<p><strong>If you or your child have had too many tablets, call the emergency number of your country now,</strong> even if you both seem
      well.</p>
      <p>If you take a medicine that you have been prescribed, call your doctor today, and carry on as before until you have an answer. With many
      conditions, such as epilepsy, asthma, diabetes or depression, going without treatment is riskier than the medicine. Don't start a new one until
      you have asked.</p>
      <p><strong>Isotretinoin, acitretin and alitretinoin, for acne, psoriasis or eczema, are different. Stop taking them now, and call
      today.</strong> They can seriously harm your baby. If you take valproate, for epilepsy or bipolar disorder, don't stop, but see a doctor
      today.</p>
      <h2>For pain and fever</h2>
      <p>Paracetamol is the first choice: as little as works, for as short a time as possible. Don't take ibuprofen or similar painkillers unless a
      doctor who knows that you are pregnant tells you to, and least of all after week 20.</p>
      <p><strong>If you have a temperature of 38 °C (100.4 °F) or more, call your midwife or doctor now, day or night.</strong></p>
      <h2>If you took something without asking</h2>
      <p>Many medicines carry a warning simply because nobody has tested them in pregnancy. Call a doctor, a pharmacist or a helpline for medicines in
      pregnancy, and tell them what you took, how much and when.</p>
      <h2>Vitamins worth taking</h2>
      <ul>
        <li><strong>Folic acid,</strong> 400 micrograms a day, from before you get pregnant until week 12</li>
        <li><strong>Vitamin D,</strong> 10 micrograms a day, especially in winter, or if you have dark skin or cover it</li>
        <li><strong>Iron,</strong> if a blood test shows that you need it, or if every pregnant woman gets it where you live</li>
      </ul>
      <p>Avoid vitamin A tablets and fish liver oil: too much can harm your baby.</p>
      <h2>Herbs and oils</h2>
      <p>Ask about teas, drops and oils as you would about a tablet.</p>
      <h2>Vaccinations</h2>
      <p>The ones against flu and whooping cough are recommended in pregnancy, and in many places those against RSV and covid. Live vaccines, such as
      the one against measles, have to wait until after the birth.</p>`,
  },
  {
    id: '2106',
    categories,
    title: 'Keeping active',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-05-27T06:40:00Z',
    image: 'swimming.webp',
    relatedArticles: ['2102', '2501'],
    sources: ['frimley-exercise'],
    checkedOn: '2026-12-24',
    keywords: 'exercise, pregnant',
    body: `<p>Moving is good for you and safe for your baby. Half an hour on most days is a fine goal, and ten minutes are far better than none. If
      you have never been sporty, start with a walk.</p>
      <p>There is one simple rule: you should be able to hold a conversation while you do it.</p>
      <h2>What it does for you</h2>
      <p>Active women sleep better, have less back pain, and are less likely to get high blood pressure or diabetes in pregnancy. It also lifts your
      mood. Housework, carrying shopping and chasing a toddler all count.</p>
      <h2>What suits most women</h2>
      <ul>
        <li>Walking, swimming, dancing in the kitchen, cycling for as long as you feel steady</li>
        <li>Light weights, and yoga or exercise classes for pregnancy</li>
        <li>Running, if you ran before and it still feels right</li>
      </ul>
      ${picture('walk.webp', 'A woman walking in the sun')}
      <h2>What to leave for later</h2>
      <ul>
        <li>Anything where you could fall hard or take a blow to your tummy, such as riding, skiing or martial arts</li>
        <li>Scuba diving</li>
        <li>Lying flat on your back for long, after the fourth month</li>
      </ul>
      <p>Drink before and after, and take it easy in the heat. If you have a heart or lung condition, are expecting twins or have a low placenta, ask
      your midwife first.</p>
      <h2>When to stop</h2>
      <p>Stop, and call your midwife or the maternity ward straight away, if you bleed, lose fluid, feel dizzy, or have pain in your tummy or one leg,
      and after a fall or a blow to your tummy, even if you feel well. <strong>Call the emergency number of your country</strong> if you have chest
      pain or can't get your breath back.</p>
      <h2>On days when nothing works</h2>
      <p>Roll your shoulders, circle your feet, stretch like a cat. It counts.</p>`,
  },
  {
    id: '2108',
    categories,
    title: 'Pregnant on your own',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-09-03T21:10:00Z',
    image: 'on-my-own.webp',
    relatedArticles: ['2203', '2701', '2402'],
    sources: [],
    keywords: 'alone, single mother, pregnant',
    body: `<p>Perhaps you chose it, perhaps somebody left, perhaps you did. Many women go through pregnancy without a partner, and their children do
      well. What a child needs is one person who stays, and that person can have help from many others.</p>
      <h2>Find your three</h2>
      <p>You don't need one person who does everything. Three who each do something are better:</p>
      <ol>
        <li>one who comes to the birth, or answers the phone at night</li>
        <li>one for practical things: a cot, a form, a lift</li>
        <li>one who makes you laugh</li>
      </ol>
      <p>A sister, a neighbour, a colleague, another pregnant woman. Ask early, and ask for something small and clear. Most people are pleased to be
      asked.</p>
      <h2>Talk to your midwife</h2>
      <p>Tell her at your first appointment that you are on your own. She knows about classes for single women, birth companions, and what you are
      entitled to. You don't have to say who the father is.</p>
      <h2>Three things to sort out before the birth</h2>
      <ul>
        <li>What support is there, and when do you have to apply for it?</li>
        <li>Who will be on the birth certificate, and what does that mean where you live?</li>
        <li>Who would look after your baby if you fell ill? Write it down, with a phone number.</li>
      </ul>
      <h2>The evenings</h2>
      <p>They can be long. Some women write to their baby, some ring the same friend at nine every night. If you are lonelier than you can bear, or
      afraid of someone, tell your midwife. Helping with that is part of her job.</p>
      <blockquote>The form said "partner". I wrote: my aunt Mercy.</blockquote>`,
  },
  {
    id: '2109',
    categories,
    title: 'Alcohol, smoking and other things that are hard to stop',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-03-16T09:25:00Z',
    image: 'fresh-start.webp',
    relatedArticles: ['2606', '2105'],
    sources: ['leeds-alcohol', 'tommys-smoking', 'warwickshire-smoking'],
    checkedOn: '2026-12-24',
    keywords: 'alcohol, smoke, drugs, pregnant',
    body: `<p>None at all is safest, and it's never too late to stop. Cutting down can be a step on the way, but stopping is what protects your baby.
      If you drank a little before you knew, you are one of very many women, and the risk is likely to be small. What counts is what happens from now
      on.</p>
      <h2>If you drink every day, don't stop suddenly</h2>
      <p>If your hands shake or you sweat when you don't drink, stopping all at once can be dangerous for both of you. The same goes for strong
      painkillers, sleeping tablets and heroin. <strong>Call a doctor first, today.</strong> You will get help to come off them safely.</p>
      <h2>Smoking</h2>
      <ul>
        <li>It's easier with help. Ask for somebody who works with pregnant women.</li>
        <li>Nicotine patches and gum are much safer than cigarettes.</li>
        <li>Other people's smoke counts. Ask them to go outside, and blame your midwife.</li>
      </ul>
      <h2>The next ten minutes</h2>
      <p>A craving lasts for a few minutes and then fades, whether you give in or not. Drink a glass of water, step outside, ring someone, chew
      something. If it didn't work today, nothing is lost. The next one you leave out counts just as much.</p>
      <h2>Cannabis</h2>
      <p>It reaches your baby, even when you eat it. If you use it for sickness, pain or worry, tell your midwife. There are other ways to treat
      those.</p>
      <h2>If you are afraid to say it</h2>
      <p>Many women are afraid of a certain look, or that somebody will take their child away. Midwives hear this every week, and a woman who asks for
      help is doing the best she can for her baby. You can start with one sentence: "There's something I can't stop on my own."</p>`,
  },
];
