import type { Thunk } from '@mavlin/core';
import { randomId } from '@mavlin/device';
import { navigateTo, openInModal } from 'mavlin.navigation';
import { ext } from '../ext';
import { getCashierInfo, type LoyaltyAuthorization, type LoyaltyReward } from '../state';
import { text } from '../texts';
import { refreshPointsQuietly } from './card';
import { readCode } from './codes';
import { bookTransaction, redeemReward, showTransactionFailure } from './transactions';

/** The screen where a cashier enters stamps for a reward or, without one, points. */
const collectingScreen = (reward: LoyaltyReward | undefined) =>
  ext(reward ? 'StampCardScreen' : 'AssignPointsScreen');

/**
 * On the cashier's phone: redeems or collects what the code on a customer's phone stands for.
 * Rejects for any other code.
 */
export const authorizeTransactionByQRCode =
  (code: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { cardId, placeId, reward, redeem } = readCode(code);
    const authorization = { authorizationType: 'userId', cardId, placeId } as const;
    if (redeem && reward) {
      const retryHint = text('scanAgainMessage');
      const transactionId = randomId();
      return dispatch(redeemReward({ transactionId, authorization, reward, retryHint }));
    }

    // The customer may have opened another place than the one where she stands.
    const place = { id: getCashierInfo(getState())?.location ?? undefined };
    openInModal(collectingScreen(reward), { authorization, place, reward });
  };

interface PinAuthorization {
  authorization: LoyaltyAuthorization;
  place?: { id?: string };
  reward?: LoyaltyReward;
}

/** On the customer's phone: opens the next screen after a cashier has typed her PIN there. */
export function authorizePointsByPin({ authorization, place, reward }: PinAuthorization): void {
  navigateTo(collectingScreen(reward), { authorization, place, reward });
}

/** On the customer's phone: books the receipt whose bar code she has scanned. */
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
