const DIGITS = '0123456789०१२३४५६७८९০১২৩৪৫৬৭৮৯';

/** What many people leave out: accents, and the dots below and above Hindi and Bengali letters. */
const OPTIONAL_SIGNS = /[\u0300-\u036f\u093c\u09bc\u0981\u200c\u200d'’]/g;

/** The words and numbers of a text, written so that they can be compared. */
export const wordsOf = (text: string): readonly string[] =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(OPTIONAL_SIGNS, '')
    // Hindi has two signs for a nasal vowel, and people take either.
    .replace(/\u0901/g, '\u0902')
    .replace(/\p{Nd}/gu, (digit) => String(DIGITS.indexOf(digit) % 10))
    .match(/\d+|[\p{L}\p{M}]+/gu) ?? [];
