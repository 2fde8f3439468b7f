import type { Item } from '@mavlin/vorsa-io';
import type { ContentLocation } from 'mavlin.cms';

export type Deal = Item<{
  title?: string | null;
  image1?: string | null;
  image2?: string | null;
  image3?: string | null;
  /** The price without the deal. The discount price is that with the deal. */
  regularPrice?: number | null;
  discountPrice?: number | null;
  discountType?: 'percentage' | 'fixed';
  currency?: string;
  startTime?: string | null;
  endTime?: string | null;
  /** HTML. */
  description?: string | null;
  /** HTML. */
  condition?: string | null;
  buyLink?: string | null;
  buyLinkTitle?: string | null;
  /** The URL of a picture with a bar code for the cashier. */
  barcode?: string | null;
  /** Whether the user must claim a coupon first. Each coupon expires after a while. */
  couponsEnabled?: boolean | null;
  remainingCoupons?: number | null;
  hideRedeemButton?: boolean | null;
  /** The catalogue of the deals service that has the transactions of this deal. */
  catalog?: string | null;
  place?: Item<{ location?: ContentLocation | null }> | null;
}>;

/** Allows the user to redeem a deal until it expires. */
export type Coupon = Item<{ expiresAt?: string | null }>;

/** An action of the user on a deal, or a change of the deal itself. */
export type DealTransaction = Item<{ action?: string; coupon?: Coupon | null }>;

/** The transactions of a deal for the signed-in user, the newest first. Has the id of the deal. */
export type DealTransactionList = Item<{ transactions?: readonly DealTransaction[] }>;
