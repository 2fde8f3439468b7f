import type { Deal, DealTransaction } from '../state';

const isPast = (time: string | null | undefined): boolean =>
  !!time && Date.parse(time) <= Date.now();

/**
 * The status of a deal after the user's last transaction. Undefined also when her coupon has
 * expired, since she can claim another one.
 */
export function getDealStatus({ action, coupon }: Partial<DealTransaction> = {}):
  'claimed' | 'redeemed' | undefined {
  if (action === 'couponRedeemed' || action === 'dealRedeemed') return 'redeemed';
  return action === 'couponClaimed' && !isPast(coupon?.expiresAt) ? 'claimed' : undefined;
}

export type DealStatus = ReturnType<typeof getDealStatus>;

export const isDealActive = ({ startTime, endTime }: Deal): boolean =>
  (!startTime || isPast(startTime)) && !!endTime && !isPast(endTime);

/** What the user can do next: claim a coupon or, if the deal needs none, redeem it at once. */
export function getNextStep(deal: Deal, status: DealStatus): 'claim' | 'redeem' | undefined {
  if (status || !isDealActive(deal)) return undefined;
  if (deal.couponsEnabled !== true) return deal.hideRedeemButton ? undefined : 'redeem';
  return (deal.remainingCoupons ?? 1) > 0 ? 'claim' : undefined;
}

/** Hours and minutes with two digits each. A minute that has begun counts as a whole one. */
export function getTimeLeft(seconds: number): { hours: string; minutes: string } {
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.ceil((seconds - hours * 3600) / 60);
  return { hours: String(hours).padStart(2, '0'), minutes: String(minutes).padStart(2, '0') };
}
