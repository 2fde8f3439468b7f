import type { Feed } from './types';

const author = 'Slow mornings';

/** Videos in which nothing happens. */
export const videos: Feed = {
  items: [
    {
      id: 'film-rain',
      title: 'Rain at the window',
      author,
      timeUpdated: '2026-12-19T07:00:00',
      videos: [{ file: 'rain.mp4', still: 'rain.webp' }],
      body: '<p>For a feed in the dark: something for the eyes that asks for no thoughts.</p>',
    },
    {
      id: 'film-breathe',
      title: 'In, and out',
      author,
      timeUpdated: '2026-12-12T07:00:00',
      videos: [{ file: 'breathe.mp4', still: 'breathe.webp' }],
      body: '<p>Let it set the pace of your breath for a minute.</p>',
    },
  ],
};
