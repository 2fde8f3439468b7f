import type { Deal, DealTransaction } from '../state';

const isPast = (time: string | null | undefined): boolean =>
  !!time && Date.parse(time) <= Date.now();

/**
 * How a deal stands for the user who has last done `transaction` with it. A coupon that has run out
 * is as good as none.
 */
export function getDealStatus({ action, coupon }: Partial<DealTransaction> = {}):
  'claimed' | 'redeemed' | undefined {
  if (action === 'couponRedeemed' || action === 'dealRedeemed') return 'redeemed';
  return action === 'couponClaimed' && !isPast(coupon?.expiresAt) ? 'claimed' : undefined;
}

export type DealStatus = ReturnType<typeof getDealStatus>;

export const isDealActive = ({ startTime, endTime }: Deal): boolean =>
  (!startTime || isPast(startTime)) && !!endTime && !isPast(endTime);

/**
 * Whether the user can take the next step: claim a coupon or, where a deal has none, redeem it at
 * once.
 */
export function getNextStep(deal: Deal, status: DealStatus): 'claim' | 'redeem' | undefined {
  if (status || !isDealActive(deal)) return undefined;
  if (deal.couponsEnabled !== true) return deal.hideRedeemButton ? undefined : 'redeem';
  return (deal.remainingCoupons ?? 1) > 0 ? 'claim' : undefined;
}

/** "00 H : 15 M": whole hours, and minutes of which the last has begun. */
export function getTimeLeft(seconds: number): { hours: string; minutes: string } {
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.ceil((seconds - hours * 3600) / 60);
  return { hours: String(hours).padStart(2, '0'), minutes: String(minutes).padStart(2, '0') };
}
