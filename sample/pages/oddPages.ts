import type { Item } from '../content';

/** Categories that only these pages are in. */
export const PLAIN = '9100001';
export const BARE = '9100002';
export const EMPTY = '9100003';

/** Pages with missing or far too long texts. */
export const oddPages: readonly (Item & { [field: string]: unknown })[] = [
  {
    id: '9101',
    categories: [PLAIN],
    name: 'No picture',
    subtitle:
      'A subtitle that needs more than a single line, since nobody told its writer where to stop',
    info: `<p>A <a href="https://www.nuvelle.example/help">page</a>, a <a href="mailto:midwives@nuvelle.example">mail</a>, a <a href="tel:112">call</a>.</p>${'<p>More text.</p>'.repeat(20)}`,
    web: 'https://www.nuvelle.example/help',
  },
  {
    id: '9102',
    categories: [BARE],
    name: null,
    subtitle: null,
    info: null,
    web: null,
    image: 'gone.webp',
  },
];
