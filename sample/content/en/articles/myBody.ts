import type { Article } from '../../types';

const categories = ['2536380'];

export const myBody: readonly Article[] = [
  {
    id: '2101',
    categories,
    title: 'Headache, spots, swelling: signs to call about',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-12-11T20:05:00Z',
    image: 'blood-pressure.webp',
    relatedArticles: ['2103', '2301'],
    body: `<p><strong>Call your midwife or the maternity ward now</strong>, at any hour, if you are more than 20 weeks pregnant and have one of
      these:</p>
      <ul>
        <li>a bad headache that doesn't go away</li>
        <li>blurred sight, flashes or spots before your eyes</li>
        <li>strong pain just below the ribs</li>
        <li>face, hands or feet that swell up suddenly</li>
        <li>vomiting that begins late in pregnancy, or simply feeling very ill</li>
      </ul>
      <p>If you have a fit, can hardly breathe or are confused, someone should call the emergency number of your country.</p>
      <h2>What it may be</h2>
      <p>These can be signs of pre-eclampsia, a condition in which blood pressure rises and the kidneys suffer. It can get worse within hours, and it
      can be treated well when it is found in time. It can also appear in the first weeks after the birth.</p>
      <p>Often it is something harmless. Feet that are thicker in the evening are usual, and so is a headache after a short night. You don't have to
      tell one from the other by yourself: a look at your blood pressure and your urine shows it in a few minutes.</p>
      <h2>Who gets it more often</h2>
      <p>Women with high blood pressure, diabetes or a kidney condition, those who have had it before, who expect twins, are over 40, or are pregnant
      for the first time. Some of them are given a low dose of aspirin from week 12 on. Ask about it at your first visit.</p>
      <h2>What helps to find it early</h2>
      <ul>
        <li>Go to every check-up, also when you feel fine.</li>
        <li>If you have a blood pressure cuff at home, ask your midwife which numbers she wants to hear about. 140 over 90 or more is a reason to call
        on the same day.</li>
      </ul>`,
  },
  {
    id: '2001',
    categories,
    title: 'Why you are so tired in the first weeks',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-11-02T08:00:00Z',
    image: 'tired.webp',
    gallery: ['tea.webp', 'walk.webp'],
    relatedArticles: ['2002', '2004', '2005'],
    body: `<p>Long before anyone can see your belly, your body is working through the night. The hormone progesterone rises steeply and makes you
      sleepy, your heart pumps more blood, and a whole new organ is growing: the placenta. You aren't lazy. You are busy.</p>
      <h2>What helps</h2>
      <ul>
        <li>Go to bed an hour earlier, without a reason.</li>
        <li>Eat a little every few hours. A handful of nuts or a banana in the bag saves many an afternoon.</li>
        <li>Walk in daylight, even if it is only around the house.</li>
        <li>Put down one thing this week. Windows can stay as they are for years.</li>
      </ul>
      <h2>And if there is already a child?</h2>
      <p>Then nobody asks whether you want to lie down. Play hospital, and be the patient. Lie on the floor and be the road for the cars. A film in
      the afternoon harms no one, and the evening meal may be bread.</p>
      <h2>At work, when nobody knows yet</h2>
      <p>These are often the hardest weeks, and the ones in which you get no seat. You may tell one person only. In many countries you are better
      protected as soon as your employer knows: from night shifts, heavy lifting and dismissal.</p>
      <h2>When to have it looked at</h2>
      <p>For most women the energy comes back around week 14, and leaves again towards the end. Talk to your midwife if you are dizzy, out of breath
      on the stairs, have a racing heart or look very pale: a blood test shows whether you lack iron.</p>
      <p>Talk to her also if you are low, can't sleep although you are tired, or take no pleasure in anything for two weeks. That can be a depression.
      It is common in pregnancy, and it can be treated.</p>`,
  },
  {
    id: '2002',
    categories,
    title: 'Morning sickness that lasts all day',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-10-21T08:00:00Z',
    image: 'ginger.webp',
    relatedArticles: ['2001', '2104'],
    body: `<p>The name is wrong: for many it comes at any hour. It is unpleasant, it doesn't harm your baby, and it is mostly over between weeks 16
      and 20.</p>
      <h2>Call your midwife or doctor today</h2>
      <ul>
        <li>if you have kept down no food or drink for a day</li>
        <li>if your urine is very dark, or you haven't had to go for eight hours</li>
        <li>if you feel faint when you get up, or lose weight</li>
        <li>if your belly hurts, you have a fever, or there is blood in what comes up</li>
      </ul>
      <p>Some women are so sick that they need medicine or a drip. That isn't a weakness. There are medicines that have been used in pregnancy for
      decades; ask for them before you are at the end of your strength.</p>
      <h2>Small things that can help</h2>
      <ul>
        <li>Eat something dry before you get up, and then stay in bed for a while.</li>
        <li>Eat little and often. An empty stomach makes it worse.</li>
        <li>Cold food smells less than hot food.</li>
        <li>Drink in sips, between meals rather than with them.</li>
        <li>Ginger helps some women: as tea, as a biscuit, in hot water.</li>
      </ul>
      <h2>Getting through the day</h2>
      <p>Brush your teeth later if it makes you gag, and rinse with water after being sick: it protects them. Keep a bag, a cloth and something to
      drink near you. Tell one person at work, so that somebody knows why you run. And ask whoever lives with you to do the cooking, the bins and the
      cat's tray.</p>
      <h2>If all you can eat is white bread</h2>
      <p>Then eat white bread. Your baby takes what it needs from your stores, and the vegetables can wait. If your folic acid makes you sick, take it
      at night.</p>
      <blockquote>People told me to enjoy it. I lay on the bathroom floor and enjoyed the tiles.</blockquote>`,
  },
  {
    id: '2004',
    categories,
    title: 'Sleeping with a big belly',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-09-12T08:00:00Z',
    image: 'bed.webp',
    relatedArticles: ['2102', '2013'],
    body: `<p>From week 28 on, going to sleep on your side is the safest for your baby. Left or right makes no difference. If you wake up on your
      back, don't worry: just turn over.</p>
      <h2>Making a nest</h2>
      <ul>
        <li>A pillow between your knees takes the weight off your hips.</li>
        <li>A folded towel under the belly keeps it from pulling.</li>
        <li>A pillow behind your back stops you from rolling over.</li>
      </ul>
      <h2>What wakes you, and what to do</h2>
      <p><strong>Heartburn:</strong> eat early, raise the head of the bed, and ask a pharmacist for something that is right in pregnancy.</p>
      <p><strong>Cramp in the calf:</strong> pull your toes towards you until it lets go. Stretching before bed helps some women.</p>
      <p><strong>Legs that won't lie still:</strong> get up and walk a little. Ask for an iron test.</p>
      <p><strong>The bladder:</strong> drink more by day and less in the evening. If it burns, call your midwife: an infection should be treated.</p>
      <p><strong>Thoughts:</strong> write down what has to be remembered, and close the notebook. At three in the morning nothing needs to be
      solved.</p>
      <h2>Dreams</h2>
      <p>Many women dream wildly now: of babies that they forget on a bus, of births in the supermarket. That isn't a sign of anything. You wake up
      more often, and so you remember more.</p>
      <h2>Signs that aren't just a bad night</h2>
      <p>Call at once if you wake up with a bad headache, pain below the ribs or trouble breathing, or if your baby moves less than usual. Call in the
      morning if your hands and feet itch so much that you can't sleep.</p>
      <p>And if you are awake anyway: an hour of rest with closed eyes is worth something, too.</p>`,
  },
  {
    id: '2102',
    categories,
    title: 'A sore back and a sore pelvis',
    newsAuthor: 'Nuvelle physiotherapists',
    timeUpdated: '2026-08-25T07:20:00Z',
    image: 'stretching.webp',
    relatedArticles: ['2106', '2501'],
    body: `<p>Your bands are getting softer, your weight moves to the front, and your back has to hold it all. About one woman in five also has pain
      at the front or the back of the pelvis. It doesn't harm your baby, and it doesn't have to be endured: a physiotherapist can help, and the
      earlier you go, the better.</p>
      <h2>Today</h2>
      <ul>
        <li>Keep your knees together when you turn in bed or get out of a car, as if you wore a tight skirt.</li>
        <li>Sit down to put on your trousers and shoes.</li>
        <li>Take the stairs one at a time, with the better leg first.</li>
        <li>Carry things in a rucksack, not on one arm or one hip.</li>
        <li>Warmth on the back, not on the belly, for twenty minutes.</li>
      </ul>
      <h2>Two minutes of movement</h2>
      <ol>
        <li>Go down on your hands and knees, with a straight back.</li>
        <li>Breathe out and make your back round like a cat's.</li>
        <li>Breathe in and let it come back to straight. Don't let it sag.</li>
        <li>Ten times, as slowly as you can.</li>
      </ol>
      <p>Swimming carries the weight for you. If breaststroke hurts, keep your legs closed and paddle.</p>
      <h2>Help you can ask for</h2>
      <p>A physiotherapist can show you exercises for your own back and fit a belt that holds the pelvis. If you can hardly walk, ask about crutches,
      and about lighter work or sick leave. Paracetamol is allowed; ibuprofen isn't. Most women are free of pain within some weeks of the birth.</p>
      <h2>When to call</h2>
      <p><strong>Call the maternity ward now</strong> if the pain comes and goes at regular times, or if you also bleed, have a fever or feel a
      burning when you pee. If you suddenly can't feel the skin between your legs, or can't pee, go to a hospital right away.</p>`,
  },
  {
    id: '2103',
    categories,
    title: 'Itching: when it is only the skin, and when it is not',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-06-29T19:00:00Z',
    image: 'hands.webp',
    relatedArticles: ['2101'],
    body: `<p>A belly that itches because it stretches is usual. <strong>Itching on the palms of your hands and the soles of your feet, without a rash
      and worse at night, is not: call your midwife on the same day.</strong></p>
      <h2>Why it matters</h2>
      <p>It can mean that your liver doesn't carry away the bile as it should. This happens to about one in a hundred women, mostly after week 28. It
      can be dangerous for the baby when it is strong, so your blood is tested, and you are seen more often until the birth. After it, the itching
      goes.</p>
      <p>Other signs are dark urine, pale stools and a yellow tone of the eyes. On dark skin you see it in the white of the eye first.</p>
      <h2>What happens if it is the liver</h2>
      <p>You get medicine or a cream against the itching, and your blood is tested every week or so. Depending on the result you may be advised to
      have the birth started some weeks early. Go on watching how your baby moves, and call at once if it moves less. In a later pregnancy it often
      comes back, so tell your midwife at the first visit.</p>
      <h2>If it is only the skin</h2>
      <ul>
        <li>Wash with lukewarm water and little soap.</li>
        <li>Put on a plain cream without perfume, straight from the fridge.</li>
        <li>Wear loose cotton, and sleep in a cool room.</li>
      </ul>
      <h2>A rash in the stretch marks</h2>
      <p>Some women get small, very itchy bumps on the belly towards the end. They are harmless, and a doctor can give you a cream. If you get
      blisters or fever, have it looked at on the same day.</p>`,
  },
];
