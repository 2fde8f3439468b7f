/*
 * Describes a points scheme in four collections: partner shops, rewards tied to one shop, rewards
 * for points from anywhere, and stamp cards. The last three share the type LoyaltyReward and
 * differ in their category and in the fields they fill. A reward of a shop refers to its shop by
 * id, while the other two kinds carry no place. The small helpers run while the arrays are built,
 * so they have to be defined above them.
 */
import { urlOf } from '../../hosts';
import type { Category, Location, LoyaltyReward, Place } from '../types';

/**
 * Here holds differs from entry to entry, because one list serves four collections. A child
 * repeats the holds of its parent. The last entry has no child, unlike the three roots before it.
 */
export const loyaltyCategories: readonly Category[] = [
  { id: '3611200', name: 'partner shops', holds: 'mavlin.loyalty.places' },
  { id: '3611201', parent: '3611200', name: 'Shops', holds: 'mavlin.loyalty.places' },
  { id: '3611300', name: 'rewards', holds: 'mavlin.loyalty.rewards' },
  { id: '3611301', parent: '3611300', name: 'Rewards', holds: 'mavlin.loyalty.rewards' },
  { id: '3611400', name: 'stamp cards', holds: 'mavlin.loyalty.punch-cards' },
  { id: '3611401', parent: '3611400', name: 'Stamp cards', holds: 'mavlin.loyalty.punch-cards' },
  { id: '3611500', name: 'rewards of shops', holds: 'mavlin.loyalty.place-rewards' },
];

const SHOPS = ['3611201'];
const REWARDS = ['3611301'];
const STAMPS = ['3611401'];
/**
 * Points straight at a root, as 3611500 has no child to point at. The other three constants name
 * children.
 */
const OF_SHOPS = ['3611500'];

/**
 * Latitude comes first. Both are plain numbers, so the compiler won't notice if they are swapped.
 * The city is added here: '7 Heron Lane' becomes '7 Heron Lane, London', so pass the street alone.
 */
const at = (latitude: number, longitude: number, street: string): Location => ({
  latitude,
  longitude,
  formattedAddress: `${street}, London`,
});

const pageOf = (id: string): string => `${urlOf('www')}/visit/${id}`;

/**
 * These ids are what the first argument of ofShop refers to; renumbering a shop means changing its
 * rewards too. The opening hours are free text for people to read, and the one of 9503 contains a
 * line break.
 */
export const partnerShops: readonly Place[] = [
  {
    id: '9501',
    categories: SHOPS,
    name: 'The Small Hours',
    image: 'coffee.webp',
    location: at(51.5468, -0.0541, '7 Heron Lane'),
    openingHours: 'Every day 6–18',
    url: pageOf('9501'),
    description:
      '<p>A café for people who have been up since three. Prams may stay inside, and the soup can be eaten with one hand.</p>',
  },
  {
    id: '9502',
    categories: SHOPS,
    name: 'Twice Loved',
    image: 'laundry.webp',
    location: at(51.5457, -0.0512, '44 Linden Walk'),
    openingHours: 'Tuesday to Saturday 10–17',
    phone: '+44 20 7946 0212',
    description:
      '<p>Baby clothes that somebody else’s baby wore for three weeks. They also buy yours, washed or not.</p>',
  },
  {
    id: '9503',
    categories: SHOPS,
    name: 'The Warm Pool',
    image: 'swimming.webp',
    location: at(51.5413, -0.0569, '19 Tide Road'),
    openingHours: 'Pregnant: Tuesday and Thursday 17–19\nBabies: Saturday 9–12',
    phone: '+44 20 7946 0207',
    description: '<p>34 degrees, no lanes, no music. A point for every splash.</p>',
  },
  {
    id: '9504',
    categories: SHOPS,
    name: 'The Night Pharmacy',
    image: 'medicine.webp',
    location: at(51.5431, -0.0523, '88 Moss Street'),
    openingHours: 'Every night 18–8',
    phone: '+44 20 7946 0203',
    description:
      '<p>Nappies, nipple cream and a kind word at four in the morning. Points count for everything but medicine.</p>',
  },
];

/**
 * The shop comes before the reward's own id. Both are strings, so a swap would compile and give a
 * reward that belongs to a shop '9601'. The description is wrapped in a paragraph here and has to
 * be passed without one. Each reward starts with a stock of 50; one that needs another number has
 * to be written out or get a further parameter.
 */
const ofShop = (
  shop: string,
  id: string,
  title: string,
  image: string,
  pointsRequired: number,
  description: string,
): LoyaltyReward => ({
  id,
  categories: OF_SHOPS,
  place: { id: shop },
  title,
  image,
  pointsRequired,
  numberOfRewards: 50,
  description: `<p>${description}</p>`,
});

/** Each costs points that were collected in the same shop. */
export const placeRewards: readonly LoyaltyReward[] = [
  ofShop(
    '9501',
    '9601',
    'A warm cup',
    'warm-cup.webp',
    5,
    'Whatever you drink. They warm it up again when you get to it.',
  ),
  ofShop(
    '9501',
    '9602',
    'A bowl of soup',
    'soup.webp',
    12,
    'With bread, and someone who holds the baby while you eat.',
  ),
  ofShop(
    '9501',
    '9603',
    'Breakfast for two',
    'fruit.webp',
    25,
    'Bring a friend who has slept. She can carry the tray.',
  ),
  ofShop(
    '9502',
    '9604',
    'Three bodysuits',
    'cloths.webp',
    15,
    'In any size. You will need the next one sooner than you think.',
  ),
  ofShop(
    '9502',
    '9605',
    'A winter suit',
    'wool-socks.webp',
    40,
    'For one winter. Bring it back in spring, and somebody else is warm.',
  ),
  ofShop(
    '9503',
    '9606',
    'A swim for you alone',
    'ocean.webp',
    10,
    'Half an hour, ears under water.',
  ),
  ofShop('9504', '9607', 'A pack of nappies', 'nappy.webp', 10, 'Any size, at any hour.'),
];

/** Points from every shop count. */
export const rewards: readonly LoyaltyReward[] = [
  {
    id: '9701',
    categories: REWARDS,
    title: 'A pot of tea',
    image: 'tea.webp',
    pointsRequired: 5,
    numberOfRewards: 200,
    description: '<p>In any shop with a kettle, and they all have one.</p>',
  },
  {
    id: '9702',
    categories: REWARDS,
    title: 'A teddy with one ear',
    image: 'teddy.webp',
    pointsRequired: 20,
    numberOfRewards: 12,
    description:
      '<p>Sewn by the grandmothers of Linden Walk. The other ear gets loved off anyway.</p>',
  },
  {
    id: '9703',
    categories: REWARDS,
    title: 'A foot massage',
    image: 'physio.webp',
    pointsRequired: 30,
    numberOfRewards: 0,
    description: '<p>Twenty minutes. You may fall asleep. There are new ones every month.</p>',
  },
  {
    id: '9704',
    categories: REWARDS,
    title: 'A warm meal at your door',
    image: 'cook.webp',
    pointsRequired: 60,
    numberOfRewards: 30,
    description: '<p>Enough for today and for tomorrow. Nobody will look at your kitchen.</p>',
  },
];

/**
 * For a card, pointsRequired is the number of stamps, 10 for the coffee and 5 for the swims. There
 * is no numberOfRewards, and the shop is named in the description only, not as a place.
 */
export const punchCards: readonly LoyaltyReward[] = [
  {
    id: '9801',
    categories: STAMPS,
    title: 'The tenth coffee',
    image: 'coffee.webp',
    pointsRequired: 10,
    description:
      '<p>A stamp for every cup at The Small Hours. When the card is full, the next one is yours.</p>',
  },
  {
    id: '9802',
    categories: STAMPS,
    title: 'Five swims',
    image: 'swimming.webp',
    pointsRequired: 5,
    description:
      '<p>A stamp each time you come to The Warm Pool. The sixth time you just walk in.</p>',
  },
];
