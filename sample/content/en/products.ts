import { urlOf } from '../../hosts';
import type { Category, Product } from '../types';

const holds = 'mavlin.products.Products';

export const productCategories: readonly Category[] = [
  { id: '3610400', name: 'shop', holds },
  { id: '3610401', parent: '3610400', name: 'For me', holds },
  { id: '3610402', parent: '3610400', name: 'For my baby', holds },
];

const MOTHER = ['3610401'];
const BABY = ['3610402'];

const inShop = (id: string) => ({
  link: `${urlOf('www')}/shop/${id}`,
  buyTitle: 'Go to the shop',
});

export const products: readonly Product[] = [
  {
    id: '7101',
    categories: MOTHER,
    name: 'Hospital bag, packed',
    currentPrice: 89,
    oldPrice: 109,
    image: 'hospital-bag.webp',
    ...inShop('7101'),
    description: `<p>What you need for a few days, and nothing else: long straws, thick pads, a nightdress that opens at the front, a phone cable
      three metres long.</p>
      <p>There is room left for your own pillow. Take it along.</p>`,
  },
  {
    id: '7102',
    categories: MOTHER,
    name: 'A cup that stays warm',
    currentPrice: 24,
    image: 'warm-cup.webp',
    ...inShop('7102'),
    description:
      '<p>Tea at seven, drunk at eleven. With a lid, so that nothing spills over whoever lies on your arm.</p>',
  },
  {
    id: '7103',
    categories: MOTHER,
    name: 'Warm socks for the birth',
    currentPrice: 14,
    oldPrice: 18,
    image: 'wool-socks.webp',
    ...inShop('7103'),
    description:
      "<p>Cold feet are common while the rest of you works. Soft wool, with soles that don't slip on hospital floors.</p>",
  },
  {
    id: '7104',
    categories: MOTHER,
    name: 'Oil for a tight belly',
    currentPrice: 12,
    image: 'belly-oil.webp',
    ...inShop('7104'),
    description: `<p>It soothes the itch and smells of nothing at all. It doesn't prevent stretch marks: no oil does, whatever it costs.</p>
      <p>Sunflower oil from the kitchen works as well.</p>`,
  },

  {
    id: '7105',
    categories: BABY,
    name: 'Night light, dim and warm',
    currentPrice: 29,
    image: 'night-light.webp',
    ...inShop('7105'),
    description:
      '<p>Bright enough to find a nappy, dark enough that nobody thinks it is morning. Runs for ten nights.</p>',
  },
  {
    id: '7106',
    categories: BABY,
    name: 'Ten muslin cloths',
    currentPrice: 25,
    oldPrice: 32,
    image: 'cloths.webp',
    ...inShop('7106'),
    description:
      '<p>Bib, towel, handkerchief, flag. Ten sounds like many. You will see. Never hang one over the pram: it soon gets dangerously hot in there.</p>',
  },
  {
    id: '7107',
    categories: BABY,
    name: 'Wool blanket for the pram',
    currentPrice: 45,
    image: 'blanket.webp',
    ...inShop('7107'),
    description:
      '<p>For walks in the cold. Not for the cot: babies sleep safest on their backs, in a sleeping bag, with nothing loose around them.</p>',
  },
  {
    id: '7108',
    categories: BABY,
    name: 'A line a day',
    currentPrice: 17,
    image: 'journal.webp',
    ...inShop('7108'),
    description:
      '<p>A diary for the first year with room for one line a day, since there is no time for two. Empty days are part of it.</p>',
  },
];
