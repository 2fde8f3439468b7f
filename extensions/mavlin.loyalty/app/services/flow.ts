import { useEffect, useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { onBackPress } from '@mavlin/device';
import { closeModal } from 'mavlin.navigation';
import type { LoyaltyAuthorization, LoyaltyReward, TransactionData } from '../state';

/** What the screens between a card and its new points hand on to each other. */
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

const nothing = () => null;

/** The title of a step; one that stands on the screen itself has none in the header. */
export function useStepTitle(navigation: ScreenProps['navigation'], title: string): void {
  useLayoutEffect(() => {
    navigation?.setOptions({ title, ...(!title && { headerTitle: nothing }) });
  }, [navigation, title]);
}

const finish = (): boolean => {
  closeModal();
  return true;
};

/**
 * What is booked is booked: from here every way back leads out of the steps, not to the one where
 * it could be booked again.
 */
export function useLastStep(navigation: ScreenProps['navigation'], title: string): void {
  useStepTitle(navigation, title);

  useLayoutEffect(() => {
    navigation?.setOptions({ headerLeft: nothing, gestureEnabled: false });
  }, [navigation]);

  useEffect(() => onBackPress(finish), []);
}
