import type { AppState, Thunk, UnknownAction } from '@mavlin/core';
import { createAction } from '@reduxjs/toolkit';
import { ext } from '../ext';
import { getCardId } from './selectors';
import type { LoyaltyAuthorization, TransactionBody } from './types';

/** It may be booked, and nobody knows. */
export interface UnansweredTransaction {
  /** What was sold, where and on which card. */
  readonly sale: string;
  readonly sentAt: number;
}

export type UnansweredTransactions = Readonly<Record<string, UnansweredTransaction | undefined>>;

/** Who comes to the counter later than this comes for something else. */
const LONGEST_TRY_MS = 60 * 60 * 1000;

const transactionUnanswered = createAction(
  ext('TRANSACTION_UNANSWERED'),
  (transactionId: string, transaction?: UnansweredTransaction) => ({
    payload: { transactionId, transaction },
  }),
);

/**
 * What was sent without an answer, by its `transactionId`. The next cashier on this phone may meet
 * the same customer, so it is kept for her too.
 */
export function unansweredTransactions(
  known: UnansweredTransactions = {},
  action: UnknownAction,
): UnansweredTransactions {
  if (!transactionUnanswered.match(action)) return known;
  const { transactionId, transaction } = action.payload;
  return { ...known, [transactionId]: transaction };
}

function describeSale(
  state: AppState,
  { transactionData, ...rewards }: TransactionBody,
  authorization: LoyaltyAuthorization,
): string {
  const cardId = 'cardId' in authorization ? authorization.cardId : getCardId(state);
  return JSON.stringify([cardId, rewards, { ...transactionData, transactionId: undefined }]);
}

/** Whether it was, and nobody knows what has come of it. */
export const wasSent = (state: AppState, transactionId: string): boolean =>
  !!state[ext()].unansweredTransactions[transactionId];

/** The same sale, at the same place and for the same sum, that was sent a while ago. */
export function findSameSale(
  state: AppState,
  body: TransactionBody,
  authorization: LoyaltyAuthorization,
): { transactionId: string; sentAt: number } | undefined {
  const sale = describeSale(state, body, authorization);

  for (const [transactionId, sent] of Object.entries(state[ext()].unansweredTransactions)) {
    const isSame = sent?.sale === sale && Date.now() - sent.sentAt < LONGEST_TRY_MS;
    if (isSame) return { transactionId, sentAt: sent.sentAt };
  }

  return undefined;
}

export const keepUnanswered =
  (body: TransactionBody, authorization: LoyaltyAuthorization): Thunk =>
  (dispatch, getState) => {
    const sale = describeSale(getState(), body, authorization);
    const { transactionId } = body.transactionData;
    dispatch(transactionUnanswered(transactionId, { sale, sentAt: Date.now() }));
  };

/** Now it is known whether it is booked. */
export const forgetUnanswered = ({ transactionData }: TransactionBody) =>
  transactionUnanswered(transactionData.transactionId);
