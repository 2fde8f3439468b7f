import { I18n } from '@mavlin/core';

/** The sum of a receipt, as "12" and "12.50"; its currency stands in the text around it. */
export const formatAmount = (amount: number): string =>
  new Intl.NumberFormat(I18n.locale, {
    minimumFractionDigits: Number.isInteger(amount) ? 0 : 2,
    maximumFractionDigits: 2,
  }).format(amount);
