import type { Article } from '../../types';

const categories = ['2536424'];

export const findingHelp: readonly Article[] = [
  {
    id: '2605',
    categories: [...categories, '2536422'],
    title: 'If you need help tonight',
    newsAuthor: 'Nuvelle psychologists',
    timeUpdated: '2026-12-19T01:30:00Z',
    image: 'lifebuoy.webp',
    relatedArticles: ['2601', '2607', '2804'],
    body: `<p><strong>If you might harm yourself or your baby, call the emergency number of your country now.</strong> If you don't know it, dial
      <a href="tel:112">112</a>: most mobile phones put you through. You can say: "I have had a baby, and I'm afraid of what I might do."</p>
      <h2>While you wait</h2>
      <ol>
        <li>Lay your baby on its back in its cot. It is safe there, also when it cries.</li>
        <li>Go into another room, away from knives, tablets, balconies and the car.</li>
        <li>Ring someone, or knock at a neighbour's door. "Please stay with me until somebody comes."</li>
      </ol>
      <h2>If it isn't that, but you can't go on</h2>
      <p>Then call somebody, too. There are people who answer at night and have time. They won't be shocked.</p>
      <ul>
        <li>A helpline in your country, by phone or chat: <a href="https://findahelpline.com">findahelpline.com</a></li>
        <li>The maternity ward where you gave birth. There is always somebody awake.</li>
        <li>The friend of whom you think: I can't do that to her. You can.</li>
      </ul>
      <h2>What will happen when you call</h2>
      <p>Somebody asks where you are, whether you and your baby are safe, and who is with you. You can cry, stop and begin again. They may send
      someone, or stay on the line until a friend has come. Asking for help isn't how women lose their children. It is how they keep them safe.</p>
      <h2>Ten minutes at a time</h2>
      <p>You needn't get through the night, only through the next ten minutes. Drink water. Put a blanket round your shoulders. Breathe out for longer
      than you breathe in. Then the next ten.</p>
      <h2>Tomorrow</h2>
      <p>Tell your midwife or doctor about tonight, also if the morning feels lighter. You don't have to wait until it happens again.</p>`,
  },
  {
    id: '2606',
    categories,
    title: 'How to say it',
    newsAuthor: 'Nuvelle psychologists',
    timeUpdated: '2026-09-28T08:55:00Z',
    image: 'speech.webp',
    relatedArticles: ['2601', '2602', '2605'],
    body: `<p>Say it in one sentence, at the beginning, before anybody asks about the baby: "I'm not well, and I need help." Everything else can
      follow, and you may read it from your phone.</p>
      <h2>Sentences to borrow</h2>
      <ul>
        <li>"I have been low for three weeks. It isn't getting better."</li>
        <li>"I'm afraid all the time, and I can't sleep even when she sleeps."</li>
        <li>"I don't feel anything for my baby."</li>
        <li>"I have thoughts that frighten me."</li>
        <li>"There is something at home that I can't say on the phone."</li>
      </ul>
      <h2>If you can't say it aloud</h2>
      <p>Write it on a piece of paper and push it across the table. Or show this page and point at a sentence. Midwives have seen both, more than
      once.</p>
      <h2>To whom?</h2>
      <p>To whoever is easiest to reach: your midwife, the nurse who weighs your baby, your doctor. Each of them can send you on. If you would rather
      write first, our midwives read <a href="mailto:midwives@nuvelle.example?subject=I%20would%20like%20to%20talk">midwives@nuvelle.example</a> on
      weekdays. If it can't wait, call the emergency number of your country.</p>
      <h2>What they may ask</h2>
      <p>How you sleep and eat, whether you think of dying, whether you are safe at home. These questions are put to everybody. An honest answer is
      the quickest way to the right help.</p>
      <h2>If you are sent away</h2>
      <p>"That's normal, you're just tired" is a wrong answer when you have said that you need help. Say: "It is more than that. What is the next
      step?" Or go to somebody else. Take someone with you who says how you have been.</p>
      <h2>In your own language</h2>
      <p>You can ask for an interpreter, also by phone, and it shouldn't be a relative or your child.</p>`,
  },
  {
    id: '2607',
    categories: [...categories, '3317600'],
    title: 'When home is not safe',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-11-23T09:00:00Z',
    image: 'house.webp',
    relatedArticles: ['2704', '2606'],
    body: `<p><strong>If you are in danger now, call the emergency number of your country.</strong> If you can't speak, call anyway, stay on the line,
      and cough or tap when you are asked something. In some countries you can send a text message. It isn't your fault, and you don't have to have
      been hit for it to count.</p>
      <h2>If someone looks at your phone</h2>
      <p>Close this article when you have read it. Look for help from another phone or a computer at the library. Change a password only if that won't
      be noticed.</p>
      <h2>Somebody to talk to</h2>
      <p>Helplines give advice without your name, and you don't have to leave anybody in order to call. You find those of your country in
      <a href="https://nomoredirectory.org">this list</a>. Your midwife can help, too. Ask to see her alone: she will find a reason.</p>
      <h2>What it can look like</h2>
      <ul>
        <li>You weigh every word so that nothing happens.</li>
        <li>Someone decides whom you see, what you wear, what you spend.</li>
        <li>You are pushed, held, choked or forced to have sex.</li>
        <li>Someone threatens to take the children, or to harm themselves if you go.</li>
      </ul>
      <p>It often begins or gets worse in pregnancy. If hands have been round your throat, see a doctor today, also if there is nothing to be
      seen.</p>
      <h2>A quiet plan</h2>
      <ul>
        <li>A word that tells a friend: call the police.</li>
        <li>Papers, a key, some money and medicine with somebody you trust</li>
        <li>One number that you know by heart</li>
        <li>In a quarrel, stay away from the kitchen and the bathroom, and near a door.</li>
      </ul>
      <p>Leaving is the most dangerous time. Plan it with people who do this every day, and not alone.</p>`,
  },
];
