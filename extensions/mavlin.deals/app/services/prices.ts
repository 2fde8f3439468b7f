import { formatPrice } from 'mavlin.i18n';
import type { Deal } from '../state';

/**
 * What the deal costs and, when that is another price, what it costs otherwise. A deal without a
 * regular price tells none.
 */
export function getPrices({ regularPrice, discountPrice, currency }: Deal): {
  now?: string;
  usual?: string;
} {
  if (!regularPrice) return {};
  const usual = formatPrice(regularPrice, currency);
  return discountPrice ? { now: formatPrice(discountPrice, currency), usual } : { now: usual };
}

/** What is saved: "- 25%" or "- €5.00"; nothing when the deal costs no less than usual. */
export function getFormattedDiscount({
  regularPrice,
  discountPrice,
  discountType,
  currency,
}: Deal): string {
  const usual = regularPrice ?? 0;
  const saved = usual - (discountPrice ?? 0);
  if (saved <= 0 || saved >= usual) return '';
  return `- ${discountType === 'percentage' ? `${Number(((100 * saved) / usual).toFixed(2))}%` : formatPrice(saved, currency)}`;
}
