import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import type { LoyaltyAuthorization, LoyaltyReward } from '../state';

/** What the screens between a card and its new points hand on to each other. */
export interface FlowParams {
  place?: { id: string };
  reward?: LoyaltyReward;
  redeem?: boolean;
  authorization?: LoyaltyAuthorization;
  points?: number;
}

const nothing = () => null;

/** The title of a step; one that stands on the screen itself has none in the header. From the last one there is no way back: it is done. */
export function useStepTitle(navigation: ScreenProps['navigation'], title: string, isLast = false): void {
  useLayoutEffect(() => { navigation?.setOptions({ title, ...(!title && { headerTitle: nothing }), ...(isLast && { headerLeft: nothing }) }); }, [navigation, title, isLast]);
}
