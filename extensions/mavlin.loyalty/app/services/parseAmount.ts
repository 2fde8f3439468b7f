/**
 * Reads a sum as it is written here or elsewhere: "12.50", "12,50", "1 250", "1.250,50". Null for
 * what is none.
 */
export function parseAmount(text = ''): number | null {
  const [sum] = /^\d[\d.,]*/.exec(text.replace(/\s/g, '')) ?? [];
  if (!sum) return null;
  // Only the last sign can part off cents, and these have two digits at most.
  const [, whole = '', cents = '0'] = /^(.*?)(?:[.,](\d{1,2}))?$/.exec(sum) ?? [];
  return Number(`${whole.replace(/[.,]/g, '')}.${cents}`);
}
