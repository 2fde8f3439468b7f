import type { Item } from '@mavlin/vorsa-io';
import type { ContentLocation } from 'mavlin.cms';

export type Deal = Item<{
  title?: string | null;
  image1?: string | null;
  image2?: string | null;
  image3?: string | null;
  /** What it costs without the deal, and with it. */
  regularPrice?: number | null;
  discountPrice?: number | null;
  discountType?: 'percentage' | 'fixed';
  currency?: string;
  startTime?: string | null;
  endTime?: string | null;
  /** HTML, as the conditions. */
  description?: string | null;
  condition?: string | null;
  buyLink?: string | null;
  buyLinkTitle?: string | null;
  /** The address of a picture that a cashier can read. */
  barcode?: string | null;
  /** Whether the deal is claimed first: there are so many coupons, and each is good for a while. */
  couponsEnabled?: boolean | null;
  remainingCoupons?: number | null;
  hideRedeemButton?: boolean | null;
  /** The catalogue under which the deals service keeps what users do with the deal. */
  catalog?: string | null;
  place?: Item<{ location?: ContentLocation | null }> | null;
}>;

/** Good for a deal until it expires. */
export type Coupon = Item<{ expiresAt?: string | null }>;

/** Something that has happened to a deal, or that the user has done with it. */
export type DealTransaction = Item<{ action?: string; coupon?: Coupon | null }>;

/** What is known of a deal for the signed-in user, the newest first. It has the id of its deal. */
export type DealTransactionList = Item<{ transactions?: readonly DealTransaction[] }>;
