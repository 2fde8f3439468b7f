import type { Feed } from './types';

const author = 'Slow mornings';

const photo = (name: string, title: string, summary: string, day: number) => ({
  id: `photo-${name}`,
  title,
  summary,
  author,
  timeUpdated: `2026-12-${String(day).padStart(2, '0')}T07:00:00`,
  images: [`${name}.webp`],
});

/** Pictures to rest the eyes on. */
export const photos: Feed = {
  items: [
    photo('sunrise', 'First light', 'Up since four. It was worth it, once.', 20),
    photo('tulip', 'From the neighbour', 'Left on the doorstep, with soup.', 17),
    photo('ocean', 'The sea, for a minute', 'Nobody asked for anything.', 14),
    photo('butterfly', 'A visitor', 'She watched it longer than I did.', 11),
    photo('candle', 'Half past six', 'Both of us fed.', 8),
    photo('sunflower', 'August, remembered', 'Eight months ago you were as small as its seed.', 5),
    photo(
      'feather',
      'Light',
      'The word for a sleeping baby on your arm, for the first ten minutes.',
      2,
    ),
  ],
};
