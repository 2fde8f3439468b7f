import { useEffect, useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { onBackPress } from '@mavlin/device';
import { closeModal } from 'mavlin.navigation';
import type { LoyaltyAuthorization, LoyaltyReward, TransactionData } from '../state';

/** The route parameters of the screens that lead from a card to new points or a reward. */
export interface FlowParams {
  place?: { id?: string };
  reward?: LoyaltyReward;
  redeem?: boolean;
  authorization?: LoyaltyAuthorization;
  points?: number;
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.loyalty.AssignPointsScreen': FlowParams;
    'mavlin.loyalty.StampCardScreen': FlowParams;
    'mavlin.loyalty.VerificationScreen': FlowParams;
    'mavlin.loyalty.PinVerificationScreen': FlowParams;
    'mavlin.loyalty.RedeemOrContinueScreen': FlowParams;
    'mavlin.loyalty.PointsEarnedScreen': FlowParams & { data: TransactionData };
    'mavlin.loyalty.TransactionProcessedScreen': FlowParams & { redeemed: boolean };
  }
}

const renderNothing = () => null;

/** Sets the title in the header. An empty one hides it, for a screen that has its title itself. */
export function useStepTitle(navigation: ScreenProps['navigation'], title: string): void {
  useLayoutEffect(() => {
    navigation?.setOptions({ title, ...(!title && { headerTitle: renderNothing }) });
  }, [navigation, title]);
}

const closeFlow = (): boolean => {
  closeModal();
  return true;
};

/**
 * For a screen that shows a result. The back button closes the whole flow, since the same could be
 * booked again on the screen before.
 */
export function useLastStep(navigation: ScreenProps['navigation'], title: string): void {
  useStepTitle(navigation, title);

  useLayoutEffect(() => {
    navigation?.setOptions({ headerLeft: renderNothing, gestureEnabled: false });
  }, [navigation]);

  useEffect(() => onBackPress(closeFlow), []);
}
