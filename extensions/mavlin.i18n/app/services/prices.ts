import { I18n } from '@mavlin/core';

/** A price in the format of the user's language, such as "€4.50". */
export function formatPrice(value: number | string, currencyCode = ''): string {
  const amount = Number(value);
  try {
    return new Intl.NumberFormat(I18n.locale, {
      style: 'currency',
      currency: currencyCode,
      minimumFractionDigits: 2,
      maximumFractionDigits: 2,
    }).format(amount);
  } catch {
    // `Intl` throws if the currency is missing or unknown.
    return `${amount.toFixed(2)} ${currencyCode}`.trim();
  }
}
