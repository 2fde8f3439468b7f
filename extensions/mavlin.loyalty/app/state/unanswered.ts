import type { AppState, Thunk, UnknownAction } from '@mavlin/core';
import { createAction } from '@reduxjs/toolkit';
import { ext } from '../ext';
import { getCardId } from './selectors';
import type {
  LoyaltyAuthorization,
  LoyaltyReward,
  Transaction,
  UnansweredTransaction,
} from './types';

export type UnansweredTransactions = Readonly<Record<string, UnansweredTransaction | undefined>>;

/**
 * Who comes to the counter later than this comes for something else. Sent once more, the old booking
 * would take the place of the new one.
 */
const LONGEST_TRY_MS = 60 * 60 * 1000;

const transactionUnanswered = createAction(
  ext('TRANSACTION_UNANSWERED'),
  (key: string, transaction?: UnansweredTransaction) => ({ payload: { key, transaction } }),
);

/**
 * What was sent without an answer: it may be booked. The next cashier on this phone may meet the
 * same customer, so it is kept for her too.
 */
export function unansweredTransactions(
  known: UnansweredTransactions = {},
  action: UnknownAction,
): UnansweredTransactions {
  if (!transactionUnanswered.match(action)) return known;
  const { key, transaction } = action.payload;
  return { ...known, [key]: transaction };
}

/** A card has one for its points, and one for each reward. */
function keyOf(
  state: AppState,
  authorization: LoyaltyAuthorization,
  reward: LoyaltyReward | undefined,
): string {
  const cardId = 'cardId' in authorization ? authorization.cardId : getCardId(state);
  return JSON.stringify([cardId, reward?.id]);
}

export function getUnanswered(
  state: AppState,
  authorization: LoyaltyAuthorization,
  reward: LoyaltyReward | undefined,
): UnansweredTransaction | undefined {
  const transaction = state[ext()].unansweredTransactions[keyOf(state, authorization, reward)];
  return transaction && Date.now() - transaction.sentAt < LONGEST_TRY_MS ? transaction : undefined;
}

export const keepUnanswered =
  (transaction: Transaction, authorization: LoyaltyAuthorization, isAwaited = false): Thunk =>
  (dispatch, getState) => {
    const key = keyOf(getState(), authorization, transaction.reward);
    dispatch(transactionUnanswered(key, { ...transaction, isAwaited, sentAt: Date.now() }));
  };

/** Now it is known whether it is booked. */
export const forgetUnanswered =
  ({ reward }: Transaction, authorization: LoyaltyAuthorization): Thunk =>
  (dispatch, getState) => {
    dispatch(transactionUnanswered(keyOf(getState(), authorization, reward)));
  };
