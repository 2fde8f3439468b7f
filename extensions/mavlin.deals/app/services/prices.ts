import { formatPrice } from 'mavlin.i18n';
import type { Deal } from '../state';

/** The price of the deal, and the usual price if it has a discount. Both need a regular price. */
export function getPrices({ regularPrice, discountPrice, currency }: Deal): {
  now?: string;
  usual?: string;
} {
  if (!regularPrice) return {};
  const usual = formatPrice(regularPrice, currency);
  return discountPrice ? { now: formatPrice(discountPrice, currency), usual } : { now: usual };
}

/** The discount as "- 25%" or "- €5.00". An empty string without one. */
export function getFormattedDiscount({
  regularPrice,
  discountPrice,
  discountType,
  currency,
}: Deal): string {
  const usual = regularPrice ?? 0;
  const saved = usual - (discountPrice ?? 0);
  if (saved <= 0 || saved >= usual) return '';
  if (discountType !== 'percentage') return `- ${formatPrice(saved, currency)}`;

  const percentage = Number(((100 * saved) / usual).toFixed(2));
  return `- ${percentage}%`;
}
