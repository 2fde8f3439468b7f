import type { Thunk } from '@mavlin/core';
import { randomId } from '@mavlin/device';
import { navigateTo, openInModal } from 'mavlin.navigation';
import { ext } from '../ext';
import { getCashierInfo, type LoyaltyAuthorization, type LoyaltyReward } from '../state';
import { text } from '../texts';
import { refreshPointsQuietly } from './card';
import { readCode } from './codes';
import { bookTransaction, redeemReward, showTransactionFailure } from './transactions';

/** Where a cashier says what is collected: stamps for a reward, points without one. */
const collectingScreen = (reward: LoyaltyReward | undefined) =>
  ext(reward ? 'StampCardScreen' : 'AssignPointsScreen');

/** On the cashier's phone: goes on with what a customer's phone shows. Fails for any other code. */
export const authorizeTransactionByQRCode =
  (code: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { cardId, placeId, reward, redeem } = readCode(code);
    const authorization = { authorizationType: 'userId', cardId, placeId } as const;
    if (redeem && reward) {
      const howToRepeat = text('scanAgainMessage');
      const transactionId = randomId();
      return dispatch(redeemReward({ transactionId, authorization, reward, howToRepeat }));
    }

    // The customer may have opened another place than the one where she stands.
    const place = { id: getCashierInfo(getState())?.location ?? undefined };
    openInModal(collectingScreen(reward), { authorization, place, reward });
  };

interface Step {
  authorization: LoyaltyAuthorization;
  place?: { id?: string };
  reward?: LoyaltyReward;
}

/** On the customer's phone, after a cashier has typed her PIN there. */
export function authorizePointsByPin({ authorization, place, reward }: Step): void {
  navigateTo(collectingScreen(reward), { authorization, place, reward });
}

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
