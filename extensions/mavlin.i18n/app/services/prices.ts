import { I18n } from '@mavlin/core';

/** An amount of a currency as the user's language writes it: "€4.50". */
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
    // No currency, or none that the phone knows.
    return `${amount.toFixed(2)} ${currencyCode}`.trim();
  }
}
