import { delay } from 'msw';
import type { LoyaltyReward } from '../../content';
import { document, errorResponse } from '../../service';
import type { Account } from '../auth';
import { itemsOf } from '../content';
import { findFault, placeOfCashier, readReceipt, type Authorization } from './authorize';
import { book, books, collectedBy, pointsOf, stampsOf, type Booking } from './books';

interface TransactionRequest {
  authorizations: readonly [Authorization];
  card: string;
  punchReward?: string;
  pointReward?: string;
  transactionData: Booking['details'] & { points?: number };
}

const POINTS_INVALID = 'lm_transaction_validation_cardPointCountInvalid';

type Sum = Pick<Booking, 'points' | 'punchCard' | 'reward'>;

const find = async (type: string, id: string) =>
  (await itemsOf(type)).find((item) => item.id === id) as LoyaltyReward | undefined;

const priceOf = ({ pointsRequired }: LoyaltyReward): number => pointsRequired;

/**
 * Adds stamps to a punch card or, with negative points, redeems it. Gives an error code if it
 * can't.
 */
async function stamp(card: string, id: string, points: number): Promise<Sum | string> {
  const reward = await find('mavlin.loyalty.punch-cards', id);
  const old = await stampsOf(card, id);
  if (!reward) return POINTS_INVALID;

  const isRedemption = points < 0;
  if (isRedemption) {
    if (old < priceOf(reward)) return POINTS_INVALID;
    return { points: -priceOf(reward), punchCard: id, reward: id };
  }

  const isValid = points > 0 && old + points <= priceOf(reward);
  return isValid ? { points, punchCard: id, reward: undefined } : POINTS_INVALID;
}

/** Pays a reward with points. Gives an error code if the card has too few, or none is left. */
async function handOut(card: string, id: string): Promise<Sum | string> {
  const ofPlace = await find('mavlin.loyalty.place-rewards', id);
  const reward = ofPlace ?? (await find('mavlin.loyalty.rewards', id));
  if (!reward || (await collectedBy(card, ofPlace?.place?.id)) < priceOf(reward)) {
    return POINTS_INVALID;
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

/** The booking that an earlier request with the same id has made. */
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
 * Books a transaction if the card, the stock and the authorization allow it. The points are worked
 * out here: nobody can rely on what an app sends.
 */
export async function transact(
  sender: Account,
  {
    authorizations: [authorization],
    card,
    punchReward,
    pointReward,
    transactionData,
  }: TransactionRequest,
): Promise<Response> {
  if (busy.has(card)) return errorResponse(409, 'lm_transaction_validation_transactionInProgress');
  busy.add(card);
  try {
    await delay(150);
    const fault = await findFault(sender, card, authorization);
    if (fault) return errorResponse(403, fault);

    const booked = await findBooking(card, transactionData.transactionId);
    if (booked) return describe(booked);

    const receipt =
      authorization.authorizationType === 'regex' ? authorization.data?.expression : undefined;
    // Collected points belong to the cashier's shop. Rewards are paid with those of the whole
    // programme.
    const isReward = punchReward || pointReward;
    const {
      transactionId,
      location = isReward ? null : placeOfCashier(sender),
      rewardName,
      visit,
      purchase,
      amount,
    } = transactionData;
    const details = receipt
      ? { transactionId, purchase: true, amount: readReceipt(receipt) }
      : { transactionId, location, rewardName, visit, purchase, amount };
    const getSum = () => {
      if (punchReward) return stamp(card, punchReward, transactionData.points ?? 0);
      if (pointReward) return handOut(card, pointReward);
      return award(details);
    };

    const sum = await getSum();
    if (typeof sum === 'string') return errorResponse(400, sum);
    await book({ ...sum, card, receipt, details });

    return describe({ points: sum.points, details });
  } finally {
    busy.delete(card);
  }
}
