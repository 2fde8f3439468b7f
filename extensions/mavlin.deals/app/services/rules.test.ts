import { getCatalogId, type Deal } from '../state';
import { getDealStatus, getNextStep, getTimeLeft } from './dealStatus';
import { getFormattedDiscount } from './prices';

const soon = new Date(Date.now() + 60_000).toISOString();
const past = new Date(Date.now() - 60_000).toISOString();
const coupon = (expiresAt?: string) => ({ id: '1', type: 'c', expiresAt });

const deal = (fields: object): Deal => ({
  id: '1',
  type: 'd',
  endTime: soon,
  currency: 'EUR',
  ...fields,
});

test.each([
  [undefined, undefined],
  [{ action: 'couponClaimed', coupon: coupon(soon) }, 'claimed'],
  [{ action: 'couponClaimed', coupon: coupon() }, 'claimed'],
  [{ action: 'couponClaimed', coupon: coupon(past) }, undefined],
  [{ action: 'couponRedeemed', coupon: coupon(past) }, 'redeemed'],
  [{ action: 'couponExpired', coupon: coupon(soon) }, undefined],
  [{ action: 'dealRedeemed' }, 'redeemed'],
] as const)('after %j a deal is %s', (transaction, status) => {
  expect(getDealStatus(transaction)).toBe(status);
});

test.each([
  [{}, undefined, 'redeem'],
  [{ hideRedeemButton: true }, undefined, undefined],
  [{}, 'redeemed', undefined],
  [{}, 'claimed', 'redeem'],
  [{ startTime: soon }, undefined, undefined],
  [{ endTime: past }, undefined, undefined],
  [{ couponsEnabled: true }, undefined, 'claim'],
  [{ couponsEnabled: true, hideRedeemButton: true, remainingCoupons: 1 }, undefined, 'claim'],
  [{ couponsEnabled: true, remainingCoupons: 0 }, undefined, undefined],
  [{ couponsEnabled: true }, 'claimed', undefined],
] as const)('a deal with %j that is %s can be: %s', (fields, status, step) => {
  expect(getNextStep(deal(fields), status)).toBe(step);
});

test.each([
  [3661, '01:02'],
  [3600, '01:00'],
  [3599, '00:60'],
  [59, '00:01'],
  [540_000, '150:00'],
])('%i seconds are %s', (seconds, text) => {
  expect(Object.values(getTimeLeft(seconds)).join(':')).toBe(text);
});

test.each([
  [{ regularPrice: 3, discountPrice: 2, discountType: 'percentage' }, '- 33.33%'],
  [{ regularPrice: 80, discountPrice: 70, discountType: 'percentage' }, '- 12.5%'],
  [{ regularPrice: 80, discountPrice: 60, discountType: 'fixed' }, '- €20.00'],
  [{ regularPrice: 80, discountPrice: 90 }, ''],
  [{ regularPrice: 80, discountPrice: 0 }, ''],
  [{ discountPrice: 60 }, ''],
])('%j saves "%s"', (prices, text) => {
  expect(getFormattedDiscount(deal(prices))).toBe(text);
});

test('a shortcut without settings has no catalogue', () => {
  expect(getCatalogId({})).toBeNull();
});
