import type { Article } from '../../types';

const categories = ['2536428'];

export const happiness: readonly Article[] = [
  {
    id: '2401',
    categories,
    title: 'Ten minutes that belong to you',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-11-21T14:30:00Z',
    image: 'coffee.webp',
    relatedArticles: ['2402', '2305'],
    keywords: 'time for myself',
    body: `<p>A whole free afternoon may be a long way off. Ten minutes are possible today, and they work best if you take them before you are at the
      end of your tether, not after.</p>
      <h2>Pick one</h2>
      <ul>
        <li>Drink something hot while it's hot.</li>
        <li>Stand at an open window and listen for three different sounds.</li>
        <li>Play the song you loved when you were sixteen. Loud.</li>
        <li>Wash your face with warm water, and put on cream as if you had all the time in the world.</li>
        <li>Ring the friend who doesn't ask about the baby first.</li>
        <li>Read two pages of something completely useless.</li>
        <li>Lie on the floor.</li>
      </ul>
      <h2>Where does the baby go?</h2>
      <p>On their back in the cot, to somebody else, or on a blanket next to you. A baby who is fed and dry can grumble for ten minutes without coming
      to any harm.</p>
      <h2>What doesn't count</h2>
      <p>Having a shower isn't a treat, and neither is going to the supermarket alone. Those are things that every human being needs. Your ten minutes
      come on top. And if anyone asks what you did with them, "nothing" is a very good answer.</p>
      <h2>Make it a habit</h2>
      <p>Tie it to something that happens anyway: the first nap of the morning, or the moment when somebody comes home. If there are two of you, you
      both get ten minutes. Write it on the fridge, so that nobody has to ask.</p>
      <h2>If nothing feels good any more</h2>
      <p>Then ten minutes aren't the answer. If nothing has given you pleasure for two weeks, talk to your midwife or doctor. It's common after a
      birth, and it can be treated.</p>`,
  },
  {
    id: '2402',
    categories,
    title: 'Letting others help',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-09-16T10:10:00Z',
    image: 'soup.webp',
    gallery: ['laundry.webp', 'flowers.webp', 'groceries.webp'],
    relatedArticles: ['2108', '2401', '2203'],
    sources: ['hse-cold-sores'],
    checkedOn: '2026-12-24',
    keywords: 'visitors, mother-in-law, family, partner not help',
    body: `<p>"Let me know if you need anything" is kindly meant, and gives you one more thing to think about. Answer with something small and clear:
      "Could you bring soup on Thursday?" Most people are relieved.</p>
      <h2>A list for the fridge</h2>
      <p>Whoever comes round can pick one:</p>
      <ul>
        <li>Put a wash on, or hang one up</li>
        <li>Take the rubbish out</li>
        <li>Push the pram round the block for half an hour while you sleep</li>
        <li>Read to the big brother or sister</li>
        <li>Bring bread, milk and fruit</li>
        <li>Sit there and say nothing clever</li>
      </ul>
      <h2>Visitors</h2>
      <p>You can say no, or "not yet", or "for an hour". Everyone washes their hands, nobody kisses the baby, and anyone with a cold or a cold sore
      stays at home. What is a nuisance for an adult can be dangerous for a newborn.</p>
      <h2>When help isn't helpful</h2>
      <p>Some people bring advice instead of soup. "Thanks, I'll think about it" ends most of those conversations. If somebody makes you feel small in
      your own home, the visit is over. Ask a friend to stand at the door and say that you are asleep.</p>
      <h2>If there is nobody</h2>
      <p>Perhaps your family is far away, or not good for you. Ask your midwife about family centres, open groups and volunteers who come to your
      home. Walking into a room full of strangers is hard the first time. Every one of them has done it, too.</p>
      <h2>You don't have to pay it back</h2>
      <p>Not now, and not in kind. One day you will be the one at somebody's door with soup.</p>`,
  },
  {
    id: '2403',
    categories,
    title: 'The two of you',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-06-24T19:50:00Z',
    image: 'heart-hands.webp',
    relatedArticles: ['2307', '2607'],
    sources: ['midwifery-fathers'],
    checkedOn: '2026-12-24',
    keywords: 'arguing, relationship, partner',
    body: `<p>Most couples argue more in the first year with a baby than ever before. You are both short of sleep, and each of you mainly sees what
      you do yourself. It helps to talk about tasks instead of character, and not to do it at night.</p>
      <h2>Fifteen minutes on a Sunday</h2>
      <ol>
        <li>Each of you names one thing that the other did well, without a "but".</li>
        <li>Go through the week: who gets up when, and who has which evening off?</li>
        <li>Each of you names one thing that has to change.</li>
      </ol>
      <p>Then write down everything that somebody has to think of: vaccinations, nappies, presents, forms. Share out the thinking, not only the doing.
      Whoever takes on a task takes on all of it.</p>
      <h2>When you are both sure that you do more</h2>
      <p>You are probably both right. Don't count. Ask what would make tomorrow easier for the other one, and do that.</p>
      <h2>What to say at four in the morning</h2>
      <ul>
        <li>"I'm too tired for this. Tomorrow at ten?"</li>
        <li>"I don't need a solution. I need a hug."</li>
        <li>"Please take her. I need ten minutes."</li>
      </ul>
      <h2>The other parent can get ill, too</h2>
      <p>About one father in ten becomes depressed around the birth, and so do other partners. They may seem angry or distant rather than sad. A
      doctor can help them as well.</p>
      <h2>When it's more than arguing</h2>
      <p>If you are afraid of your partner, if you are hit, pushed, watched, or kept from your friends or your money, that isn't the strain of the
      first year. You can get help without having to decide anything today. <strong>If you are in danger now, call the emergency number of your
      country.</strong></p>`,
  },
  {
    id: '2404',
    categories,
    title: 'A note for three in the morning',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-12-21T03:00:00Z',
    image: 'letter.webp',
    relatedArticles: ['2812', '2605'],
    body: `<p>You are awake, and so is somebody very small. Everyone else seems to be asleep. Here is what other mothers would say to you, if they
      could reach through the wall.</p>
      <blockquote>It doesn't have to be a nice night. It just has to end, and it will.</blockquote>
      <blockquote>I was sure that I was the only one who was getting it wrong. Then I met the others.</blockquote>
      <blockquote>You can love your child and hate this hour.</blockquote>
      <blockquote>I once put the phone in the fridge and the butter on the charger. We all survived.</blockquote>
      <blockquote>Mine is fourteen now, and I can't get him out of bed before noon.</blockquote>
      <hr>
      <p>Have some water. Let your shoulders drop. Put a hand wherever it is warm.</p>
      <p>And if it's darker than that, you don't have to wait for the morning. <a href="https://findahelpline.com">This list of helplines</a> has
      people in your country who are awake, too. <strong>If you might harm yourself or your baby, call the emergency number of your country
      now.</strong></p>`,
  },
];
