import { ext } from '../ext';

export const DEALS_SCHEMA = ext('deals');

// Resources of the deals service.
export const TRANSACTIONS_SCHEMA = 'mavlin.deal.transactions';
export const DEAL_TRANSACTIONS_SCHEMA = 'mavlin.deal.deal-transactions';
export const COUPONS_SCHEMA = 'mavlin.deal.coupons';

// Requests to it.
export const CLAIM_COUPON_SCHEMA = ext('CLAIM_COUPON');
export const REDEEM_COUPON_SCHEMA = COUPONS_SCHEMA;
export const REDEEM_DEAL_SCHEMA = 'mavlin.deal.deal-redeems';

export const MY_DEALS_TAG = 'myDeals';
