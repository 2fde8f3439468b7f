import type { Feed } from './types';

const author = 'The Notebook';
const link = (page: string) => `https://www.nuvelle.example/notebook/${page}`;

/** The articles of another site. */
export const news: Feed = {
  image: 'midwife.webp',
  items: [
    {
      id: 'note-heat',
      title: 'Warm rooms, cool babies',
      author,
      link: link('heat'),
      timeUpdated: '2026-12-18T09:00:00',
      images: ['sunrise.webp'],
      body: '<p>Between 16 and 20 °C is enough for a sleeping baby. Feel the back of her neck: warm and dry is right, damp is too warm, and cool hands mean nothing.</p><p>One layer more than you wear yourself, no hat indoors, nothing loose in the cot.</p>',
    },
    {
      id: 'note-vitamin-d',
      title: 'A drop a day: vitamin D',
      author,
      link: link('vitamin-d'),
      timeUpdated: '2026-12-11T09:00:00',
      images: ['drop.webp'],
      body: '<p>Breast milk has everything but enough vitamin D. Babies get drops from the first weeks on, all year, also in summer. Your midwife or doctor tells you the dose, and whether your formula already contains it.</p>',
    },
    {
      id: 'note-visitors',
      title: 'Saying no to visitors',
      author,
      link: link('visitors'),
      timeUpdated: '2026-12-04T09:00:00',
      images: ['house.webp'],
      body: '<p>“We would love to see you in two weeks” is a whole sentence. Whoever comes now brings food, washes their hands, leaves after half an hour, and stays at home with a cough.</p><p><strong>A cold sore is a real danger to a newborn:</strong> no kisses from anyone who has one.</p>',
    },
    {
      id: 'note-iron',
      title: 'Tired, or short of iron?',
      author,
      link: link('iron'),
      timeUpdated: '2026-11-27T09:00:00',
      images: ['vegetables.webp'],
      body: '<p>Pale, and tired even after a good night: ask for a blood test. <strong>If your heart races, or you get out of breath on the stairs, call your midwife or doctor now, day or night.</strong></p><p>Iron from a plant is taken up better with something sour, like orange juice, and worse with coffee and tea.</p>',
    },
    {
      id: 'note-walk',
      title: 'The first walk',
      author,
      link: link('walk'),
      timeUpdated: '2026-11-20T09:00:00',
      images: ['walk.webp'],
      body: '<p>Around the block and back is plenty in the first week. If you bleed a little more afterwards, it was too far: rest, and go half the way next time. <strong>If the bleeding is heavy, don’t wait: call your midwife or doctor now, day or night.</strong></p>',
    },
  ],
};
