/** The digit 0 of the scripts in which a phone may write numbers: Arabic, Persian, Hindi, Bengali. */
const ZEROS = ['٠', '۰', '०', '০'].map((zero) => zero.charCodeAt(0));

function toLatinDigit(digit: string): string {
  const code = digit.charCodeAt(0);
  const zero = ZEROS.find((start) => code >= start && code < start + 10);

  return zero === undefined ? digit : String(code - zero);
}

/** Digits and signs as a cashier's keyboard may have them, as this app reads them. */
const toLatin = (text: string): string =>
  text
    .replace(/\p{Nd}/gu, toLatinDigit)
    .replaceAll('٫', ',')
    .replaceAll('٬', '.');

/** Some leave out the zero before cents. */
const SUM = /^(?:\d[\d.,]*|[.,]\d{1,2}(?!\d))/;

/**
 * Reads a sum as it is written here or elsewhere: "12.50", "12,50", ".50", "1 250", "1.250,50", "১২.৫০".
 * Null for what is none.
 */
export function parseAmount(text = ''): number | null {
  const [sum] = SUM.exec(toLatin(text).replace(/\s/g, '')) ?? [];
  if (!sum) return null;

  // Only the last sign can part off cents, and these have two digits at most.
  const [, whole = '', cents = '0'] = /^(.*?)(?:[.,](\d{1,2}))?$/.exec(sum) ?? [];
  return Number(`${whole.replace(/[.,]/g, '')}.${cents}`);
}
