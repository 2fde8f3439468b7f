import { delay } from 'msw';
import type { LoyaltyReward } from '../../content';
import { document, refusal } from '../../service';
import type { Account } from '../auth';
import { itemsOf } from '../content';
import { findFault, placeOfCashier, readReceipt, type Authorization } from './authorize';
import { book, books, collectedBy, pointsOf, stampsOf, type Booking } from './books';

interface Wish {
  authorizations: readonly [Authorization];
  card: string;
  punchReward?: string;
  pointReward?: string;
  transactionData: Booking['details'] & { points?: number };
}

type Sum = Pick<Booking, 'points' | 'punchCard' | 'reward'>;

const find = async (type: string, id: string) =>
  (await itemsOf(type)).find((item) => item.id === id) as LoyaltyReward | undefined;

const priceOf = ({ pointsRequired }: LoyaltyReward): number => pointsRequired;

async function stamp(card: string, id: string, points: number): Promise<Sum | string> {
  const reward = await find('mavlin.loyalty.punch-cards', id);
  const old = await stampsOf(card, id);
  const isSound =
    reward && (points < 0 ? old >= priceOf(reward) : points > 0 && old + points <= priceOf(reward));
  return isSound
    ? {
        points: points < 0 ? -priceOf(reward) : points,
        punchCard: id,
        reward: points < 0 ? id : undefined,
      }
    : 'lm_transaction_validation_cardPointCountInvalid';
}

async function handOut(card: string, id: string): Promise<Sum | string> {
  const ofPlace = await find('mavlin.loyalty.place-rewards', id);
  const reward = ofPlace ?? (await find('mavlin.loyalty.rewards', id));
  if (!reward || (await collectedBy(card, ofPlace?.place?.id)) < priceOf(reward)) {
    return 'lm_transaction_validation_cardPointCountInvalid';
  }

  const given = -(await pointsOf(card, (booking) => booking.reward === id)) / priceOf(reward);

  return (reward.numberOfRewards ?? 0) > given
    ? { points: -priceOf(reward), reward: id }
    : 'lm_transaction_validation_numberOfRewardsInvalid';
}

/** One point for a visit, and one for each ten that were spent. */
const award = ({ visit, purchase, amount }: Booking['details']): Sum => ({
  points: (visit ? 1 : 0) + (purchase ? Math.floor((amount ?? 0) / 10) : 0),
});

/** What was booked before under the number that the app has given it. */
const findBooking = async (card: string, transactionId: string | undefined) =>
  (await books.read()).bookings.find(
    (booking) =>
      transactionId && booking.card === card && booking.details.transactionId === transactionId,
  );

const describe = ({ points, details }: Pick<Booking, 'points' | 'details'>): Response =>
  document({
    type: 'mavlin.loyalty.transactions',
    id: crypto.randomUUID(),
    attributes: { transactionData: { ...details, points } },
  });

const busy = new Set<string>();

/**
 * Books what is asked for, as far as the card, the stock and whoever vouches for it allow. What it
 * is worth is not for the app to say.
 */
export async function transact(
  sender: Account,
  { authorizations: [authorization], card, punchReward, pointReward, transactionData }: Wish,
): Promise<Response> {
  if (busy.has(card)) return refusal(409, 'lm_transaction_validation_transactionInProgress');
  busy.add(card);
  try {
    await delay(150);
    const fault = await findFault(sender, card, authorization);
    if (fault) return refusal(403, fault);

    const booked = await findBooking(card, transactionData.transactionId);
    if (booked) return describe(booked);

    const receipt =
      authorization.authorizationType === 'regex' ? authorization.data?.expression : undefined;
    // Points count where the cashier stands; rewards of the whole programme cost none of the points
    // of her shop.
    const {
      transactionId,
      location = punchReward || pointReward ? null : placeOfCashier(sender),
      rewardName,
      visit,
      purchase,
      amount,
    } = transactionData;
    const details = receipt
      ? { transactionId, purchase: true, amount: readReceipt(receipt) }
      : { transactionId, location, rewardName, visit, purchase, amount };
    const sum = punchReward
      ? await stamp(card, punchReward, transactionData.points ?? 0)
      : pointReward
        ? await handOut(card, pointReward)
        : award(details);
    if (typeof sum === 'string') return refusal(400, sum);
    await book({ ...sum, card, receipt, details });

    return describe({ points: sum.points, details });
  } finally {
    busy.delete(card);
  }
}
