import type { Article } from '../../types';

const categories = ['2536428'];

export const happiness: readonly Article[] = [
  {
    id: '2401',
    categories,
    title: 'Ten minutes that belong to you',
    newsAuthor: 'Nuvelle mothers',
    timeUpdated: '2026-11-21T14:30:00Z',
    image: 'coffee.webp',
    relatedArticles: ['2402', '2305'],
    body: `<p>A whole free afternoon may be far away. Ten minutes are possible today, and they work best if you take them before you can't go on, not
      after.</p>
      <h2>Choose one</h2>
      <ul>
        <li>Drink something hot while it is hot.</li>
        <li>Stand at the open window and listen to three different sounds.</li>
        <li>Put on the song you loved at sixteen. Loud.</li>
        <li>Wash your face with warm water, and put on cream as if you had time.</li>
        <li>Ring the friend who doesn't ask about the baby first.</li>
        <li>Read two pages of something useless.</li>
        <li>Lie on the floor.</li>
      </ul>
      <h2>Where does the baby go?</h2>
      <p>On its back in the cot, with somebody else, or on a blanket beside you. A baby that is fed and dry may grumble for ten minutes. It learns
      nothing bad from that.</p>
      <h2>What isn't meant</h2>
      <p>The shower isn't a treat, and neither is shopping alone. Those are things that every human being needs. The ten minutes come on top of them.
      If somebody asks what you did with your time, "nothing" is the best answer.</p>
      <h2>Make it a habit</h2>
      <p>Tie it to something that happens anyway: the first sleep of the morning, or the moment when somebody comes home. If there are two of you,
      each gets the same. Write it on the fridge, so that nobody has to ask.</p>
      <h2>If nothing feels good</h2>
      <p>Then it isn't a matter of ten minutes. When for two weeks nothing has given you pleasure, talk to your midwife or doctor. It is common after
      a birth, and it can be treated.</p>`,
  },
  {
    id: '2402',
    categories,
    title: 'Letting others help',
    newsAuthor: 'Nuvelle mothers',
    timeUpdated: '2026-09-16T10:10:00Z',
    image: 'soup.webp',
    gallery: ['laundry.webp', 'flowers.webp', 'groceries.webp'],
    relatedArticles: ['2108', '2401', '2203'],
    body: `<p>"Tell me if you need anything" is kindly meant and gives you one more task. Answer with something small and clear: "Could you bring soup
      on Thursday?" Most people are relieved.</p>
      <h2>A list for the fridge</h2>
      <p>Whoever comes can pick one:</p>
      <ul>
        <li>Put on a wash, or hang one up</li>
        <li>Take out the rubbish</li>
        <li>Walk round the block with the pram for half an hour, while you sleep</li>
        <li>Read to the big brother</li>
        <li>Bring bread, milk and fruit</li>
        <li>Sit there and say nothing clever</li>
      </ul>
      <h2>Visitors</h2>
      <p>You may say no, and "not yet", and "for an hour". Those who come wash their hands, don't kiss the baby and stay away with a cold. Cold sores
      and coughs that are a nuisance for a grown-up can be dangerous for a newborn.</p>
      <h2>If the help is no help</h2>
      <p>Some people bring advice in place of soup. "Thank you, I'll think about it" ends most talks. If somebody makes you feel small in your own
      home, they have had their visit. You may also ask another person to stand at the door and say that you are asleep.</p>
      <h2>If there is nobody</h2>
      <p>Perhaps your family is far away, or not good for you. Ask your midwife about family centres, open groups and volunteers who come to your
      home. The first time you walk into a room full of strangers is hard. They were all there for the first time once.</p>
      <h2>Taking isn't owing</h2>
      <p>You don't have to give it back, not now and not in the same coin. One day you will stand at somebody's door with soup.</p>`,
  },
  {
    id: '2403',
    categories,
    title: 'The two of you',
    newsAuthor: 'Nuvelle psychologists',
    timeUpdated: '2026-06-24T19:50:00Z',
    image: 'heart-hands.webp',
    relatedArticles: ['2307', '2607'],
    body: `<p>Most couples argue more in the first year with a child than ever before. You are both short of sleep, and each of you sees mainly what
      they do themselves. It helps to talk about tasks rather than character, and not at night.</p>
      <h2>Fifteen minutes on Sundays</h2>
      <ol>
        <li>Each says one thing that the other did well. One thing, without a "but".</li>
        <li>You go through the week: who gets up when, who has which evening off.</li>
        <li>Each names one thing that has to change.</li>
      </ol>
      <p>Write down everything that has to be thought of: vaccinations, nappies, presents, forms. Then share the thinking, not only the doing. Whoever
      has a task has all of it.</p>
      <h2>When each of you is sure to do more</h2>
      <p>You are probably both right: two people can do eighty per cent each of what there is. Don't count. Ask instead what would make tomorrow
      easier for the other, and do that one thing.</p>
      <h2>Sentences that help at four in the morning</h2>
      <ul>
        <li>"I'm too tired for this. Tomorrow at ten?"</li>
        <li>"I don't need a solution. Hold me."</li>
        <li>"Take her, please. I need ten minutes."</li>
      </ul>
      <h2>The other parent can fall ill, too</h2>
      <p>About one father in ten gets a depression around the birth, and other partners do, too. They may be angry, or away a lot, rather than sad. A
      doctor can help them as well.</p>
      <h2>When it is more than arguing</h2>
      <p>If you are afraid of your partner, if you are hit, pushed, watched or kept from your friends and your money, that isn't the strain of the
      first year. You can get help without deciding anything today. If you are in danger now, call the emergency number of your country.</p>`,
  },
  {
    id: '2404',
    categories,
    title: 'A note for three in the morning',
    newsAuthor: 'Nuvelle mothers',
    timeUpdated: '2026-12-21T03:00:00Z',
    image: 'letter.webp',
    relatedArticles: ['2812', '2605'],
    body: `<p>You are awake, and so is somebody very small. Everybody else seems to be asleep. Here is what other mothers would tell you, if they
      could reach through the wall.</p>
      <blockquote>
        <p>It doesn't have to be a nice night. It only has to end, and it will.</p>
      </blockquote>
      <blockquote>
        <p>I was sure that I was the only one who did it wrong. Then I met the others.</p>
      </blockquote>
      <blockquote>
        <p>You may love your child and hate this hour.</p>
      </blockquote>
      <blockquote>
        <p>Mine is fourteen now and can't be woken before noon.</p>
      </blockquote>
      <hr>
      <p>Drink some water. Let your shoulders fall. Put one hand where it is warm.</p>
      <p>And if it is darker than that: you don't have to wait for the morning. In <a href="https://findahelpline.com">this list of helplines</a> you
      find somebody in your country who is awake, too. If you might harm yourself or your baby, call the emergency number of your country now.</p>`,
  },
];
