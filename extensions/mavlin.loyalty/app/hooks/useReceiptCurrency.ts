import { formatPrice } from 'mavlin.i18n';
import { useSelector } from 'react-redux';
import { getLoyaltySettings } from '../state';

const NOT_THE_SIGN = /[\p{Number}\p{Punctuation}\p{Format}\s]/gu;

/** How sums of receipts are written: points count for one currency, that of the programme. */
export function useReceiptCurrency() {
  const { currency = 'USD' } = useSelector(getLoyaltySettings);

  return {
    formatAmount: (amount: number): string => formatPrice(amount, currency),
    /** "$" or "kr", for beside a field. */
    sign: formatPrice(0, currency).replace(NOT_THE_SIGN, ''),
  };
}
