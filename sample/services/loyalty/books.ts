import { memory } from '../../memory';

/** A transaction on a card. Its points are negative when they were spent on a reward. */
export interface Booking {
  id: string;
  card: string;
  createdAt: string;
  points: number;
  /** The punch card that the points are stamps on. They count nowhere else. */
  punchCard?: string;
  reward?: string;
  /** A receipt counts once. */
  receipt?: string;
  details: {
    /** Made by the app: a request that is sent again has the same one, and is booked once. */
    transactionId?: string;
    location?: string | null;
    rewardName?: string | null;
    visit?: boolean;
    purchase?: boolean;
    amount?: number | null;
  };
}

interface Books {
  cards: readonly { id: string; user: string }[];
  bookings: readonly Booking[];
}

const daysAgo = (days: number): string =>
  new Date(Date.now() - days * 24 * 3600 * 1000).toISOString();

const first = (id: number, days: number, points: number, more: Partial<Booking>): Booking => ({
  id: `first-${id}`,
  card: 'card-anna',
  createdAt: daysAgo(days),
  points,
  details: {},
  ...more,
});

export const books = memory<Books>('loyalty', {
  cards: [{ id: 'card-anna', user: '1' }],
  bookings: [
    first(1, 21, 5, { details: { location: '9501', visit: true, purchase: true, amount: 41.5 } }),
    first(2, 13, 8, { details: { location: '9501', visit: true, purchase: true, amount: 74 } }),
    first(3, 9, 1, { details: { location: '9503', visit: true } }),
    first(4, 8, 3, { punchCard: '9801' }),
    first(5, 4, 23, { details: { location: '9502', purchase: true, amount: 230 } }),
    first(6, 2, -5, { reward: '9701', details: {} }),
  ],
});

export const pointsOf = async (
  card: string,
  fits: (booking: Booking) => boolean,
): Promise<number> =>
  (await books.read()).bookings
    .filter((booking) => booking.card === card && fits(booking))
    .reduce((sum, { points }) => sum + points, 0);

export const stampsOf = (card: string, punchCard: string): Promise<number> =>
  pointsOf(card, (booking) => booking.punchCard === punchCard);

/** The points on a card: all of them, or those of one place. */
export const collectedBy = (card: string, place?: string | null): Promise<number> =>
  pointsOf(card, ({ punchCard, details }) => !punchCard && (!place || details.location === place));

export const book = (booking: Omit<Booking, 'id' | 'createdAt'>): Promise<void> =>
  books.change(({ cards, bookings }) => ({
    cards,
    bookings: [
      ...bookings,
      { ...booking, id: `booking-${bookings.length + 1}`, createdAt: new Date().toISOString() },
    ],
  }));
