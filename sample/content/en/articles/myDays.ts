import { picture } from '../../picture';
import type { Article } from '../../types';

const categories = ['2536381'];

export const myDays: readonly Article[] = [
  {
    id: '2104',
    categories,
    title: 'What to eat, and what to leave out',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-11-09T10:30:00Z',
    image: 'vegetables.webp',
    gallery: ['fruit.webp', 'soup.webp'],
    relatedArticles: ['2105', '2002'],
    body: `<p>You can eat nearly everything. A few foods can carry germs or harmful substances, and those are better left until your baby is born. If
      you have eaten one of them already: it nearly always goes well. Call only if you get a fever or feel ill.</p>
      <table>
        <tr><th>Leave out</th><th>Have this instead</th></tr>
        <tr><td>Milk and cheese that aren't pasteurised; soft cheese with a white or blue rind</td><td>Hard cheese, cottage cheese, anything cooked
        until it bubbles</td></tr>
        <tr><td>Raw or pink meat, liver, pâté</td><td>Meat that is cooked through</td></tr>
        <tr><td>Shark, swordfish, marlin; cold-smoked fish</td><td>Cooked salmon, herring, cod, twice a week</td></tr>
        <tr><td>Raw eggs, if you don't know that they are safe</td><td>Eggs with a firm yolk</td></tr>
        <tr><td>Alcohol</td><td>Whatever is cold and has a slice of lemon</td></tr>
      </table>
      <p>Wash salad, fruit and vegetables well, and your hands after handling raw meat, soil or a cat's litter tray.</p>
      <h2>Coffee and tea</h2>
      <p>Up to 200 milligrams of caffeine a day is fine: two mugs of instant coffee, or two to three of black tea. Cola, energy drinks and dark
      chocolate count, too.</p>
      <h2>How much more?</h2>
      <p>Nothing in the first months, and later about as much as two slices of bread with something on them. Nobody has to eat for two.</p>
      <h2>If there isn't much money</h2>
      <p>Lentils, beans, eggs, oats, frozen vegetables and tinned fish are as good as anything from a health shop. Ask your midwife: in many countries
      pregnant women get vouchers or free vitamins.</p>
      <p>If you eat no meat, fish, eggs or milk, you need vitamin B12 and perhaps iron and iodine. If you have had trouble with eating before, tell
      your midwife. The scales can stay covered at your visits.</p>`,
  },
  {
    id: '2105',
    categories,
    title: 'Medicines and vitamins',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-10-06T09:00:00Z',
    image: 'medicine.webp',
    relatedArticles: ['2104'],
    body: `<p>Don't stop a medicine that a doctor has given you, and don't begin a new one, before you have asked. For many conditions, among them
      epilepsy, asthma, diabetes and depression, being without treatment is a greater risk than the medicine. Call this week, and go on until you have
      an answer.</p>
      <h2>Against pain and fever</h2>
      <p>Paracetamol is the first choice: as little as helps, for as short as possible. Don't take ibuprofen or similar painkillers unless a doctor
      who knows that you are pregnant tells you to, and certainly not after week 20.</p>
      <p><strong>A fever of 38 °C or more should be looked at on the same day.</strong></p>
      <h2>If you have already taken something</h2>
      <p>Don't be frightened by the leaflet: for many medicines it advises against use in pregnancy simply because nobody has tested it. Call a
      doctor, a pharmacist or a service for medicines in pregnancy, and tell them what, how much and when. Mostly the answer is a relief.</p>
      <h2>Vitamins that make sense</h2>
      <ul>
        <li><strong>Folic acid,</strong> 400 micrograms a day, from before the pregnancy until week 12</li>
        <li><strong>Vitamin D,</strong> 10 micrograms a day, above all in winter, with dark skin or covered clothing</li>
        <li><strong>Iron,</strong> if your blood shows that you need it, or if it is given to all women where you live</li>
      </ul>
      <p>Leave out tablets with vitamin A, and fish liver oil. Too much of it can harm your baby.</p>
      <h2>Herbs and oils</h2>
      <p>"Natural" doesn't mean safe. Ask a pharmacist about teas, drops and oils as you would about a tablet.</p>
      <h2>Vaccinations</h2>
      <p>Those against flu and whooping cough are advised in pregnancy, in many places also those against RSV and covid. You pass the protection on to
      your baby. Live vaccines, such as the one against measles, have to wait until after the birth.</p>`,
  },
  {
    id: '2106',
    categories,
    title: 'Moving as much as feels good',
    newsAuthor: 'Nuvelle physiotherapists',
    timeUpdated: '2026-05-27T06:40:00Z',
    image: 'swimming.webp',
    relatedArticles: ['2102', '2501'],
    body: `<p>Moving is good for you and safe for your baby. Half an hour on most days is a fine aim, and ten minutes are much better than none. If
      you were never a sporty person, begin with a walk.</p>
      <p>The rule is simple: you should be able to talk while you do it.</p>
      <h2>What it does for you</h2>
      <p>Women who move sleep better, have less pain in the back, and get high blood pressure and diabetes in pregnancy less often. It lifts the mood,
      too, as well as many other things that are recommended for it. Housework, carrying shopping and chasing a toddler count as well.</p>
      <p>Drink before and after, and don't train in great heat. If you have heart or lung trouble, bleed, expect several babies or have a placenta
      that lies low, ask your midwife first what is right for you.</p>
      <h2>What suits most women</h2>
      <ul>
        <li>Walking, swimming, dancing in the kitchen, cycling as long as you feel steady</li>
        <li>Light weights, yoga and gymnastics for pregnant women</li>
        <li>Running, if you ran before and it still feels right</li>
      </ul>
      ${picture('walk.webp', 'A woman walking in the sun')}
      <h2>What to leave for later</h2>
      <ul>
        <li>Everything in which you can fall hard or be hit in the belly: riding, skiing, climbing, fighting</li>
        <li>Diving with a bottle</li>
        <li>After the fourth month, lying flat on your back for long</li>
      </ul>
      <h2>Stop and call</h2>
      <p>Stop if you bleed, lose water, feel dizzy, have pain in the chest, the belly or one calf, or can't get your breath back. Call your midwife,
      and if it doesn't pass within minutes, the emergency number of your country.</p>
      <h2>On days when nothing works</h2>
      <p>Roll your shoulders, circle your feet, stretch like a cat. It counts.</p>`,
  },
  {
    id: '2108',
    categories,
    title: 'Pregnant on your own',
    newsAuthor: 'Nuvelle mothers',
    timeUpdated: '2026-09-03T21:10:00Z',
    image: 'on-my-own.webp',
    relatedArticles: ['2203', '2701', '2402'],
    body: `<p>Perhaps you chose it, perhaps someone left, perhaps you did. Many women go through this without a partner, and their children do well.
      What a child needs is one person who stays, and that person can have help from many others.</p>
      <h2>Find your three</h2>
      <p>You don't need one person who does everything. Three who do something are better:</p>
      <ol>
        <li>one who comes to the birth, or picks up the phone at night</li>
        <li>one who helps with things: a cot, a form, a lift</li>
        <li>one who makes you laugh</li>
      </ol>
      <p>A sister, a neighbour, a colleague, another pregnant woman. Ask them early, and ask for something small and clear. Most people are glad to be
      asked.</p>
      <h2>Talk to your midwife</h2>
      <p>Tell her at the first visit that you are on your own. She knows about courses for single women, companions for the birth, and what you have a
      right to. You don't have to say who the father is.</p>
      <h2>Three things to settle before the birth</h2>
      <ul>
        <li>What support is there, and when do you have to apply for it?</li>
        <li>Who is on the birth certificate, and what follows from that where you live?</li>
        <li>Who looks after your baby if you fall ill? Write it down, with a phone number.</li>
      </ul>
      <h2>The evenings</h2>
      <p>They can be long. Some women write to their baby, some ring the same friend every day at nine. If you feel more lonely than you can bear, or
      afraid of someone, say so to your midwife. It is part of her work.</p>
      <blockquote>In the form it said "partner". I wrote: my aunt Mercy.</blockquote>`,
  },
  {
    id: '2109',
    categories,
    title: 'Alcohol, smoking and other things that are hard to stop',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-03-16T09:25:00Z',
    image: 'fresh-start.webp',
    relatedArticles: ['2606', '2105'],
    body: `<p>The safest is none at all. And every glass and every cigarette less is good for your baby, at any point of the pregnancy. If you drank a
      little before you knew: very many women do, and the risk is likely to be small. What counts is from now on.</p>
      <h2>Don't stop all at once if you drink every day</h2>
      <p>If your hands shake or you sweat when you don't drink, stopping suddenly can be dangerous for you both. The same is true of strong
      painkillers, sleeping tablets and heroin. <strong>Call a doctor first, today.</strong> You will get help to come down safely.</p>
      <h2>Smoking</h2>
      <ul>
        <li>Stopping works better with help: ask for someone who does this with pregnant women.</li>
        <li>Patches and gum with nicotine are much better than cigarettes.</li>
        <li>Smoke from others counts. Ask them to go outside. You can blame the midwife.</li>
      </ul>
      <h2>The next hour</h2>
      <p>A craving lasts for a few minutes and then gets weaker, whether you give in or not. Drink a glass of water, go outside, ring someone, chew
      something. If it didn't work today, nothing is lost: the next one that you leave out counts just as much.</p>
      <h2>Cannabis</h2>
      <p>It passes to your baby, also when it is eaten. If you take it against sickness, pain or fear, tell your midwife. There are other things for
      that.</p>
      <h2>Are you afraid to say it?</h2>
      <p>Many women are: of a look, or that somebody will take their child. Midwives see it every week, and a woman who asks for help is doing the
      best she can for her baby. You can begin with one sentence: "There is something that I can't stop by myself."</p>`,
  },
];
