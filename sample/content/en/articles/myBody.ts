import type { Article } from '../../types';

const categories = ['2536380'];

export const myBody: readonly Article[] = [
  {
    id: '2101',
    categories,
    title: 'Headache, spots, swelling: signs to call about',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-12-11T20:05:00Z',
    image: 'blood-pressure.webp',
    relatedArticles: ['2103', '2301'],
    sources: ['nhs-pre-eclampsia', 'nhs-stroke'],
    checkedOn: '2026-12-24',
    keywords: `
      urgent, headache, vision, swollen face, swollen hands, blood pressure, pregnant seizure, pain ribs,
      pregnant
    `,
    body: `<p><strong>Call the emergency number of your country</strong> if one side of your face droops, an arm goes weak or your speech is slurred,
      even if it passes, or if you have a fit, can hardly breathe or are confused.</p>
      <p><strong>Call your midwife or the maternity ward now, whatever the time,</strong> if you are more than 20 weeks pregnant, or have given birth
      in the last six weeks, and have any of these:</p>
      <ul>
        <li>a bad headache that won't go away</li>
        <li>blurred vision, flashing lights or spots</li>
        <li>strong pain just below your ribs</li>
        <li>sudden swelling of your face, hands or feet</li>
        <li>vomiting late in pregnancy, or simply feeling very unwell</li>
      </ul>
      <h2>What it might be</h2>
      <p>These can be signs of pre-eclampsia, a condition that raises your blood pressure and strains your kidneys. It can get worse within hours, and
      it can be treated well when it is caught in time.</p>
      <p>Often it's something harmless, but it isn't your job to tell the difference. Checking your blood pressure and your urine takes a few
      minutes.</p>
      <h2>Who gets it more often</h2>
      <p>You are more likely to get it if you have high blood pressure, diabetes or a kidney condition, if you have had it before, if you are
      expecting twins, if you are over 40, or if this is your first baby. Some women are given a low dose of aspirin from week 12. Ask about it at
      your first appointment.</p>
      <h2>How to catch it early</h2>
      <ul>
        <li>Go to all your check-ups, even when you feel fine.</li>
        <li>If you have a blood pressure monitor at home, ask your midwife which readings she wants to hear about. If the upper number reaches 140 or
        the lower one 90, call the same day. If the upper one reaches 160 or the lower one 110, call now.</li>
      </ul>`,
  },
  {
    id: '2001',
    categories,
    title: 'Why you are so tired in the first weeks',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-11-02T08:00:00Z',
    image: 'tired.webp',
    gallery: ['tea.webp', 'walk.webp'],
    relatedArticles: ['2002', '2004', '2005'],
    sources: ['cdc-warning-signs'],
    checkedOn: '2026-12-24',
    keywords: 'tired, first trimester sleep, first trimester tired, pregnant',
    body: `<p>Long before anybody can see your bump, your body is working nights. The hormone progesterone shoots up and makes you sleepy, your heart
      pumps more blood, and you are growing a whole new organ: the placenta. You aren't lazy. You are busy.</p>
      <h2>What helps</h2>
      <ul>
        <li>Go to bed an hour earlier. You don't need a reason.</li>
        <li>Eat a little every few hours. A banana or a handful of nuts in your bag can save the afternoon.</li>
        <li>Get out into the daylight, even if it's only round the block.</li>
        <li>Drop one thing this week. Windows can stay dirty for years.</li>
      </ul>
      <h2>If you already have a child</h2>
      <p>Nobody will suggest that you lie down, so play hospital and be the patient. Or lie on the floor and be the road for the cars. A film in the
      afternoon does no harm, and sandwiches are dinner.</p>
      <h2>At work, when nobody knows</h2>
      <p>These are often the hardest weeks, and the ones in which nobody offers you a seat. You could tell just one person. In many countries you are
      also better protected once your employer knows: from night shifts, heavy lifting and dismissal.</p>
      <h2>When to get it checked</h2>
      <p>For most women the energy returns around week 14, and leaves again towards the end. Talk to your midwife if you are very pale, or if sleep
      doesn't help. A blood test shows whether you are short of iron.</p>
      <p><strong>Call the emergency number of your country</strong> if you faint, if you have chest pain, or if you are short of breath even when you
      sit still. <strong>Call your midwife or doctor now, day or night,</strong> if your heart races, if you get out of breath on the stairs, or if
      you are dizzy again and again.</p>
      <p>Talk to your midwife, too, if you feel low, can't sleep although you are exhausted, or have enjoyed nothing for two weeks. That can be
      depression. It is common in pregnancy, and it can be treated.</p>`,
  },
  {
    id: '2002',
    categories,
    title: 'Morning sickness that lasts all day',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-10-21T08:00:00Z',
    image: 'ginger.webp',
    relatedArticles: ['2001', '2104'],
    sources: ['nhs-morning-sickness', 'cdc-warning-signs'],
    checkedOn: '2026-12-24',
    keywords: 'nausea, vomit, I vomit, not stop vomit, not eat, pregnant',
    body: `<p>Whoever called it morning sickness never had it: for many women it comes at any hour. It is miserable, it doesn't harm your baby, and
      for most it has passed by weeks 16 to 20.</p>
      <p><strong>Call the emergency number of your country</strong> if you have strong pain in your tummy, or if you faint. <strong>Call your midwife
      or doctor now, day or night,</strong> if you have a temperature of 38 °C (100.4 °F) or more, if there is blood in your vomit, or if you feel
      faint when you stand up.</p>
      <h2>Call your midwife or doctor today if</h2>
      <ul>
        <li>you haven't kept any food or drink down for a day</li>
        <li>your pee is very dark, or you haven't been for eight hours</li>
        <li>you are losing weight</li>
        <li>your tummy hurts</li>
      </ul>
      <p>Some women are so sick that they need medicine or a drip. That isn't weakness. There are medicines that have been used in pregnancy for
      decades. Ask for them before you are on your last legs.</p>
      <h2>Small things that may help</h2>
      <ul>
        <li>Eat something dry before you get up, then stay in bed for a while.</li>
        <li>Eat little and often. An empty stomach makes it worse.</li>
        <li>Choose cold food, which smells less than hot.</li>
        <li>Sip drinks between meals rather than with them.</li>
        <li>Try ginger: in tea, in biscuits, in hot water.</li>
      </ul>
      <h2>Getting through the day</h2>
      <p>Keep a bag, a cloth and a drink within reach. Rinse your mouth with water after being sick, and brush your teeth a little later. Tell one
      person at work, so that somebody knows why you keep running off. And hand over the cooking and the bins if you possibly can.</p>
      <h2>If all you can eat is white bread</h2>
      <p>Then eat white bread. Your baby lives off your reserves for now, and the vegetables can wait. If folic acid makes you feel sick, take it at
      bedtime.</p>
      <blockquote>People told me to enjoy it. I lay on the bathroom floor and enjoyed the tiles.</blockquote>`,
  },
  {
    id: '2004',
    categories,
    title: 'Sleeping with a big belly',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-09-12T08:00:00Z',
    image: 'bed.webp',
    relatedArticles: ['2102', '2013'],
    sources: ['new-zealand-side-sleeping', 'cdc-warning-signs'],
    checkedOn: '2026-12-24',
    keywords: `
      sleep position, sleep belly, sleep pain, sleep pelvis, sleep back, heartburn,
      third trimester sleep, pregnant sleep
    `,
    body: `<p>From week 28 on, it is safest for your baby if you go to sleep on your side. Left or right makes no difference. If you wake up on your
      back, don't worry. Just turn over.</p>
      <h2>Build a nest</h2>
      <ul>
        <li>A pillow between your knees takes the weight off your hips.</li>
        <li>A folded towel under your bump stops it pulling.</li>
        <li>A pillow behind your back keeps you from rolling over.</li>
      </ul>
      <h2>What wakes you, and what to do about it</h2>
      <p><strong>Heartburn:</strong> eat earlier, raise the head of your bed, and ask a pharmacist for something that is safe in pregnancy.</p>
      <p><strong>Cramp in your calf:</strong> pull your toes towards you until it lets go. If one leg stays painful, warm or swollen, call the
      maternity ward now, day or night.</p>
      <p><strong>Restless legs:</strong> get up and walk about. Ask for a test of your iron levels.</p>
      <p><strong>Your bladder:</strong> drink more during the day and less in the evening. If it burns, call your midwife today, because an infection
      should be treated.</p>
      <p><strong>Your thoughts:</strong> write down what needs remembering and close the notebook. Nothing has to be solved at three in the
      morning.</p>
      <h2>Strange dreams</h2>
      <p>You may dream of leaving the baby on a bus, or giving birth in the supermarket. It doesn't mean anything. You wake more often, so you
      remember more.</p>
      <h2>When it isn't just a bad night</h2>
      <p><strong>Call the emergency number of your country</strong> if you can't get your breath, or have chest pain. <strong>Call the maternity ward
      straight away</strong> if you wake with a bad headache or pain below your ribs, or if your baby is moving less than usual. Call in the morning
      if your hands and feet itch so much that you can't sleep.</p>`,
  },
  {
    id: '2102',
    categories,
    title: 'A sore back and a sore pelvis',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-08-25T07:20:00Z',
    image: 'stretching.webp',
    relatedArticles: ['2106', '2501'],
    sources: ['nhs-pelvic-pain', 'royal-free-cauda-equina'],
    checkedOn: '2026-12-24',
    keywords: 'back pain, back, pelvis pain, pregnant',
    body: `<p>Your ligaments are softening, your weight has moved to the front, and your back has to carry it all. About one woman in five also gets
      pain in her pelvis. It doesn't harm your baby, but you don't have to put up with it. A physiotherapist can help, and the sooner you go, the
      better.</p>
      <h2>When to call</h2>
      <p><strong>Call the maternity ward now</strong> if the pain comes and goes at regular intervals, or if you also bleed, have a fever or feel
      burning when you pee. Go to a hospital straight away if the skin between your legs goes numb, if you can't pee or can't feel when your bladder
      is full, or if you suddenly can't hold your poo.</p>
      <h2>What you can do today</h2>
      <ul>
        <li>Keep your knees together when you turn over in bed or get out of a car, as if you were wearing a tight skirt.</li>
        <li>Sit down to put on your trousers and shoes.</li>
        <li>Take the stairs one at a time: going up, your better leg first; going down, the sore one.</li>
        <li>Carry things in a rucksack, not on one arm or one hip.</li>
        <li>Try a warm pad on your back, not on your tummy, for twenty minutes.</li>
      </ul>
      <h2>Two minutes of movement</h2>
      <ol>
        <li>Get down on your hands and knees, with your back straight.</li>
        <li>Breathe out and arch it like a cat.</li>
        <li>Breathe in and come back to straight. Don't let it sag.</li>
        <li>Repeat ten times, as slowly as you can.</li>
      </ol>
      <p>Swimming takes the weight off. If breaststroke hurts, keep your legs together and paddle.</p>
      <h2>Help you can ask for</h2>
      <p>A physiotherapist can find the right exercises for you and fit a support belt. If you can hardly walk, ask about crutches, and about lighter
      work or sick leave. You can take paracetamol, but not ibuprofen. For most women the pain goes within a few weeks of the birth.</p>`,
  },
  {
    id: '2103',
    categories,
    title: 'Itching: when to get it checked',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-06-29T19:00:00Z',
    image: 'hands.webp',
    relatedArticles: ['2101'],
    sources: ['nhs-itching', 'cdc-warning-signs'],
    checkedOn: '2026-12-24',
    keywords: 'itch, itchy hands, itchy feet, itchy belly, pregnant',
    body: `<p>A bump that itches because it is stretching is normal. <strong>Itching on the palms of your hands and the soles of your feet, without a
      rash and worse at night, is different. Call your midwife the same day.</strong></p>
      <h2>Why it matters</h2>
      <p>It can mean that your liver isn't clearing bile as it should. This happens to about one woman in a hundred, mostly after week 28. In its
      severe form it can be dangerous for your baby, so your blood is tested, and you are seen more often until the birth. Afterwards the itching
      goes.</p>
      <p>Other signs are dark pee and pale poo. <strong>If your eyes turn yellow, see a doctor now, day or night.</strong> On dark skin, the whites of
      your eyes show it first.</p>
      <h2>If it is your liver</h2>
      <p>You can have medicine or a cream for the itching, and regular blood tests. Depending on the results, you may be advised to have labour
      started some weeks early. Keep an eye on your baby's movements, and call the maternity ward straight away if there are fewer. It often comes
      back in another pregnancy, so mention it at your first appointment.</p>
      <h2>If it's only your skin</h2>
      <ul>
        <li>Wash in lukewarm water, with little soap.</li>
        <li>Use a plain, unscented cream, straight from the fridge.</li>
        <li>Wear loose cotton and sleep in a cool room.</li>
        <li>Keep your nails short. You will scratch at night without knowing.</li>
      </ul>
      <h2>A rash in your stretch marks</h2>
      <p>Towards the end some women get small, very itchy bumps on their tummy. They are harmless, and a doctor can prescribe a cream. If you get
      blisters, have them looked at the same day. If you have a temperature of 38 °C (100.4 °F) or more, call now, day or night.</p>`,
  },
];
