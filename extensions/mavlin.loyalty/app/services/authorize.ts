import type { Thunk } from '@mavlin/core';
import { randomId } from '@mavlin/device';
import { navigateTo, openInModal } from 'mavlin.navigation';
import { ext } from '../ext';
import {
  getCashierInfo,
  getUnanswered,
  type LoyaltyAuthorization,
  type LoyaltyReward,
} from '../state';
import { text } from '../texts';
import { refreshPointsQuietly } from './card';
import { readCode } from './codes';
import {
  bookTransaction,
  redeemReward,
  sendTransaction,
  showTransactionFailure,
} from './transactions';

interface Step {
  authorization: LoyaltyAuthorization;
  place?: { id?: string };
  reward?: LoyaltyReward;
  /** How she comes here once more. */
  howToRepeat: string;
}

/**
 * Opens the screen where a cashier says what is collected: stamps for a reward, points without one.
 * What she has sent before without an answer comes first.
 */
const startCollecting =
  (
    { authorization, place, reward, howToRepeat }: Step,
    open: typeof navigateTo,
  ): Thunk<Promise<void> | void> =>
  (dispatch, getState) => {
    const unanswered = getUnanswered(getState(), authorization, reward);
    if (unanswered) return dispatch(sendTransaction(unanswered, { authorization, howToRepeat }));
    open(ext(reward ? 'StampCardScreen' : 'AssignPointsScreen'), { authorization, place, reward });
  };

/** On the cashier's phone: goes on with what a customer's phone shows. Fails for any other code. */
export const authorizeTransactionByQRCode =
  (code: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { cardId, placeId, reward, redeem } = readCode(code);
    const authorization = { authorizationType: 'userId', cardId, placeId } as const;
    const howToRepeat = text('scanAgainMessage');
    if (redeem && reward) {
      const transactionId = randomId();
      return dispatch(redeemReward({ transactionId, authorization, reward, howToRepeat }));
    }

    // The customer may have opened another place than the one where she stands.
    const place = { id: getCashierInfo(getState())?.location ?? undefined };
    await dispatch(startCollecting({ authorization, place, reward, howToRepeat }, openInModal));
  };

/** On the customer's phone, after a cashier has typed her PIN there. */
export const authorizePointsByPin = (step: Step) => startCollecting(step, navigateTo);

/** On the customer's phone, for the bar code of her receipt. */
export const authorizeTransactionByBarCode =
  (expression: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const { points } = await dispatch(
        bookTransaction(
          { transactionData: { transactionId: randomId() } },
          { authorizationType: 'regex', data: { expression } },
        ),
      );
      dispatch(refreshPointsQuietly());
      openInModal(ext('PointsEarnedScreen'), { data: {}, points: points ?? 0 });
    } catch (failure) {
      dispatch(showTransactionFailure(failure, text('unansweredTransactionMessage')));
    }
  };
