import type { Article } from '../types';

export const articles: readonly Article[] = [
  {
    id: '2001',
    categories: ['2536400'],
    title: 'Why you are so tired in the first weeks',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-11-02T08:00:00Z',
    image: 'tired.webp',
    gallery: ['pregnant.webp'],
    relatedArticles: ['2002', '2003'],
    body: `<p>Long before anyone can see your belly, your body is already working through the night. The hormone progesterone
      rises steeply and makes you sleepy, your heart pumps more blood, and a whole new organ is growing: the placenta.</p>
      <h2>What helps</h2>
      <ul><li>Go to bed an hour earlier, without a reason</li><li>Eat a little every few hours</li><li>Walk in daylight, even if it is only around the house</li></ul>
      <p>For most women the energy comes back around week 14. If you are dizzy, short of breath or very low, talk to your midwife:
      a blood test shows whether you lack iron.</p>`,
  },
  {
    id: '2002',
    categories: ['2536400'],
    title: 'Morning sickness that lasts all day',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-10-21T08:00:00Z',
    image: 'sick.webp',
    relatedArticles: ['2001'],
    body: `<p>The name is wrong: for many it comes at any hour. Dry crackers before getting up, cold food in place of hot, and ginger
      tea help some women.</p><p>Call your midwife or doctor if you can't keep any drink down for a day.</p>`,
  },
  {
    id: '2003',
    categories: ['2536401'],
    title: 'The first kicks',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-10-02T08:00:00Z',
    image: 'baby.webp',
    body: `<p>Like bubbles, like a butterfly, like a thumb tapping from inside: between week 16 and 24 you feel your baby move for the
      first time. With a placenta at the front it can take longer.</p>
      <blockquote>I was on the bus. I said "oh" out loud, and nobody knew why.</blockquote>`,
  },
  {
    id: '2004',
    categories: ['2536402'],
    title: 'Sleeping with a big belly',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-09-12T08:00:00Z',
    image: 'tired.webp',
    body: `<p>From week 28 on, going to sleep on your side is the safest for your baby. If you wake up on your back, just turn over.
      A pillow between the knees takes the weight off your hips.</p>`,
  },
];
