import { toLatinDigits } from '@mavlin/core';

/** Replaces the digits and separators of other scripts, which a cashier's keyboard may have. */
const toLatin = (text: string): string =>
  toLatinDigits(text).replaceAll('٫', ',').replaceAll('٬', '.');

/** A number at the start of a text, also one like ".50". */
const SUM = /^(?:\d[\d.,]*|[.,]\d{1,2}(?!\d))/;

/**
 * Reads a sum as different countries write it: "12.50", "12,50", ".50", "1 250", "1.250,50",
 * "১২.৫০". Null for anything else.
 */
export function parseAmount(text = ''): number | null {
  const [sum] = SUM.exec(toLatin(text).replace(/\s/g, '')) ?? [];
  if (!sum) return null;

  // Only the last separator can be the decimal one, with one or two digits after it.
  const [, whole = '', cents = '0'] = /^(.*?)(?:[.,](\d{1,2}))?$/.exec(sum) ?? [];
  return Number(`${whole.replace(/[.,]/g, '')}.${cents}`);
}
