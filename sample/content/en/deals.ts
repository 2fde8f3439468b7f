/*
 * Builds a list of offers whose dates are counted from the day on which the module is loaded.
 * Fields that the offers share come from common, dates from until, and links from urlOf, all
 * worked out once while the array is built. A process that keeps running therefore keeps the dates
 * of its start, and only a fresh load moves them on. Places are given by id and not looked up
 * here.
 */
import { urlOf } from '../../hosts';
import type { Category, Deal } from '../types';

const holds = 'mavlin.deals.deals';

export const dealCategories: readonly Category[] = [
  { id: '3611000', name: 'deals', holds },
  { id: '3611001', parent: '3611000', name: 'Before the birth', holds },
  { id: '3611002', parent: '3611000', name: 'With a baby', holds },
];

const WAITING = ['3611001'];
const WITH_BABY = ['3611002'];
/**
 * Gets the id of a place, not of the deal: 8903 passes '8108', the same id as in its place field.
 * Links to the shop have another path and are written out, as in 8906.
 */
const pageOf = (id: string): string => `${urlOf('www')}/visit/${id}`;
/**
 * Spread first in each deal, so a field written further down in the same literal wins. With the
 * spread at the end, these values would overwrite the deal's own.
 */
const common = { available: 1, catalog: '410', currency: 'USD' };

/** So many days from today, whenever that is: what is over is not shown. */
function until(days: number, hour = 0): string {
  const day = new Date();
  // A day outside the month rolls over: on 25 January, until(12) asks for the 37th, which is 6
  // February. A negative count goes back in the same way. Counting calendar days instead of adding
  // milliseconds keeps the local hour right when the clocks change in between.
  day.setDate(day.getDate() + days);
  // Hour 0 is the very start of the day, so an endTime of until(12) leaves out the twelfth day
  // itself, while until(9, 18) lasts until six in the evening of the ninth.
  day.setHours(hour, 0, 0, 0);
  // The text is in UTC and may show another date than the local one: midnight two hours east of
  // Greenwich becomes 22:00 of the day before.
  return day.toISOString();
}

/**
 * Both prices are written by hand, and discountType has to suit them: 120 to 90 is a quarter off,
 * so 'percentage'; 109 to 89 is 20 dollars off, so 'fixed'. Deals with couponsEnabled also state
 * remainingCoupons.
 */
export const deals: readonly Deal[] = [
  {
    ...common,
    id: '8901',
    categories: WITH_BABY,
    title: 'Your first coffee at the baby café',
    images: ['coffee.webp', 'warm-cup.webp'],
    endTime: until(12),
    place: { id: '8105' },
    couponsEnabled: true,
    remainingCoupons: 12,
    barcode: 'barcode.webp',
    description:
      '<p>On the house, with or without milk, and warmed up again as often as you need. Come in pyjamas if that is what you have on.</p>',
    condition:
      '<p>One for each mother. Claim it at the counter: you then have a quarter of an hour.</p>',
  },
  {
    ...common,
    id: '8902',
    categories: WAITING,
    title: 'An antenatal class that costs nothing',
    images: ['breathe.webp', 'hand-in-hand.webp'],
    startTime: until(-3, 9),
    endTime: until(9, 18),
    place: { id: '8101' },
    couponsEnabled: true,
    remainingCoupons: 3,
    description:
      '<p>Four evenings with Amina: breathing, positions, what hospitals do and what you may say no to. Bring somebody, or nobody.</p>',
    condition:
      '<p>From week 24 on. If you can’t come after all, tell us, so that somebody else can.</p>',
  },
  {
    ...common,
    id: '8903',
    categories: WITH_BABY,
    title: 'Second-hand prams, a quarter off',
    images: ['walk.webp'],
    regularPrice: 120,
    discountPrice: 90,
    discountType: 'percentage',
    endTime: until(5, 14),
    place: { id: '8108' },
    buyLink: pageOf('8108'),
    buyLinkTitle: 'See the prams',
    barcode: 'barcode.webp',
    description:
      '<p>Washed, oiled, and with brakes that somebody has tried on a hill. They have carried babies before, and nobody can tell.</p>',
    condition: '<p>As long as there are some. You may bring yours back within a month.</p>',
  },
  {
    ...common,
    id: '8904',
    categories: WAITING,
    title: 'An hour in the warm pool, half price',
    images: ['swimming.webp'],
    regularPrice: 14,
    discountPrice: 7,
    discountType: 'percentage',
    endTime: until(20),
    place: { id: '8107' },
    description: '<p>34 degrees, no lanes, no music. For an hour your belly weighs nothing.</p>',
    condition:
      '<p>Tuesdays and Thursdays from 17 to 19. Don’t come if your waters may have broken, or if you bleed: call the maternity ward straight away.</p>',
  },
  {
    ...common,
    id: '8905',
    categories: WITH_BABY,
    title: 'Soup that you can eat with one hand',
    images: ['soup.webp'],
    regularPrice: 8,
    discountPrice: 5.5,
    discountType: 'fixed',
    endTime: until(7),
    place: { id: '8105' },
    couponsEnabled: true,
    remainingCoupons: 30,
    description:
      '<p>In a cup, not too hot, with bread that doesn’t crumble on whoever lies on your arm.</p>',
  },
  {
    ...common,
    id: '8906',
    categories: WAITING,
    title: 'Your bag for the hospital, $20 off',
    images: ['hospital-bag.webp', 'wool-socks.webp'],
    regularPrice: 109,
    discountPrice: 89,
    discountType: 'fixed',
    endTime: until(30),
    buyLink: `${urlOf('www')}/shop/7101`,
    buyLinkTitle: 'Go to the shop',
    hideRedeemButton: true,
    description:
      '<p>What you need for a few days, and nothing else. There is room left for your own pillow.</p>',
  },
  {
    ...common,
    id: '8907',
    categories: WITH_BABY,
    title: 'A breast pump for a month',
    images: ['nursing-help.webp'],
    regularPrice: 35,
    discountPrice: 25,
    discountType: 'fixed',
    endTime: until(25),
    place: { id: '8103' },
    description:
      '<p>A strong and quiet one, as hospitals have. The pharmacist shows you how it works, also at three in the morning.</p>',
  },
  {
    ...common,
    id: '8908',
    categories: WITH_BABY,
    title: 'Half an hour with the pelvic floor physio',
    images: ['physio.webp'],
    regularPrice: 50,
    discountPrice: 30,
    discountType: 'fixed',
    endTime: until(15),
    place: { id: '8101' },
    couponsEnabled: true,
    remainingCoupons: 6,
    description:
      '<p>She looks, explains, and shows you three exercises that fit into a day with a baby. No question is too private.</p>',
    condition: '<p>From six weeks after the birth.</p>',
  },
];
