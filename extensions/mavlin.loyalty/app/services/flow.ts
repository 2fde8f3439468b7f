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
