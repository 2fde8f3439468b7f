import type { Item } from '@mavlin/vorsa-io';
import type { ContentLinks, ContentLocation } from 'mavlin.cms';

/** A response of the service with one record. */
export interface RecordResponse<Attributes extends object = object> {
  readonly data?: { readonly id: string; readonly attributes?: Attributes };
}

/** The place where a user is a cashier. */
export interface CashierInfo {
  readonly location?: string | null;
}

/** What a card has collected: at one place, or altogether where there is none. */
export type CardState = Item<{ points?: number | null; location?: string | null }>;

/**
 * What gives points: a visit, or a purchase ("linearPoint"). Without a place it holds everywhere.
 */
export type LoyaltyRule = Item<{ ruleType?: string; location?: string | null }>;

export interface TransactionData {
  readonly transactionId?: string;
  /** Negative for a redeemed reward. */
  readonly points?: number | null;
  readonly visit?: boolean;
  readonly purchase?: boolean;
  /** The sum on the receipt. */
  readonly amount?: number | null;
  readonly rewardName?: string | null;
  readonly location?: string | null;
  readonly [field: string]: unknown;
}

/**
 * A transaction to be sent. A retry has the same `transactionId`, so that it is booked only once.
 */
export type NewTransaction = TransactionData & { readonly transactionId: string };

/** The body of a request that books something. */
export interface TransactionBody {
  readonly punchReward?: string;
  readonly pointReward?: string;
  readonly transactionData: NewTransaction;
}

export type LoyaltyTransaction = Item<{
  createdAt?: string;
  /** The punch card that was stamped. */
  punchReward?: string | null;
  transactionData?: TransactionData | null;
}>;

export type LoyaltyPlace = Item<
  ContentLinks & {
    name?: string | null;
    image?: { url?: string } | null;
    location?: ContentLocation | null;
    /** Plain text. */
    openingHours?: string | null;
    url?: string | null;
    /** HTML. */
    description?: string | null;
  }
>;

export interface LoyaltyReward {
  readonly id: string;
  readonly type?: string;
  readonly title?: string | null;
  readonly image?: { url?: string } | null;
  /** HTML. */
  readonly description?: string | null;
  readonly pointsRequired?: number | null;
  /** The stamps that a punch card already has. */
  readonly points?: number | null;
  /** How many are left to hand out. Punch cards have no such number. */
  readonly numberOfRewards?: number | null;
  readonly isPunchCard?: boolean;
  /** The place that gives it, when it is the reward of one place. */
  readonly location?: string | null;
  readonly parentCategoryId?: string | null;
}

/** A reward as it was loaded. */
export type StoredReward = Item<LoyaltyReward & { type: string }>;

/** What authorises a transaction. */
export type LoyaltyAuthorization =
  /** The signed-in cashier, for the card that she has scanned. */
  | {
      readonly authorizationType: 'userId';
      readonly cardId: string;
      readonly placeId?: string | null;
    }
  /** A cashier who has typed her PIN on the customer's phone. */
  | {
      readonly authorizationType: 'pin';
      readonly data: { readonly pin: string };
      readonly placeId?: string | null;
    }
  /** The bar code on a receipt. */
  | { readonly authorizationType: 'regex'; readonly data: { readonly expression: string } };
