import type { AppState, Thunk, UnknownAction } from '@mavlin/core';
import { createAction } from '@reduxjs/toolkit';
import { getUser } from 'mavlin.auth';
import { ext } from '../ext';
import type { LoyaltyAuthorization, TransactionBody } from './types';

/** A transaction that was sent and has had no response yet: it may be booked. */
export interface UnansweredTransaction {
  /** What was sold, where and to whom: equal for two equal sales. */
  readonly sale: string;
  readonly sentAt: number;
}

export type UnansweredTransactions = Readonly<Record<string, UnansweredTransaction | undefined>>;

/** An equal sale after this time is a new one. */
const RETRY_WINDOW_MS = 60 * 60 * 1000;

const transactionUnanswered = createAction(
  ext('TRANSACTION_UNANSWERED'),
  (transactionId: string, transaction?: UnansweredTransaction) => ({
    payload: { transactionId, transaction },
  }),
);

/**
 * The transactions without a response, by their `transactionId`. They outlast a sign-out: the next
 * cashier on this phone may serve the same customer.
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
  // On her own phone the customer is the user: her card may still be loading.
  const customer = 'cardId' in authorization ? authorization.cardId : getUser(state)?.legacyId;
  return JSON.stringify([customer, rewards, { ...transactionData, transactionId: undefined }]);
}

/** Whether the transaction was sent, and nobody knows yet whether it is booked. */
export const wasSent = (state: AppState, transactionId: string): boolean =>
  !!state[ext()].unansweredTransactions[transactionId];

/** Finds an equal sale, at the same place and for the same sum, that has had no response. */
export function findSameSale(
  state: AppState,
  body: TransactionBody,
  authorization: LoyaltyAuthorization,
): { transactionId: string; sentAt: number } | undefined {
  const sale = describeSale(state, body, authorization);

  for (const [transactionId, sent] of Object.entries(state[ext()].unansweredTransactions)) {
    const isSame = sent?.sale === sale && Date.now() - sent.sentAt < RETRY_WINDOW_MS;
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

/** For a transaction of which the outcome is known. */
export const forgetUnanswered = ({ transactionData }: TransactionBody) =>
  transactionUnanswered(transactionData.transactionId);
