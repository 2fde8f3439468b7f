const DIGITS = '0123456789०१२३४५६७८९০১২৩৪৫৬৭৮৯';

/**
 * What many people leave out or mix up: accents, the dots below Hindi and Bengali letters, and the
 * signs above them that make a vowel nasal.
 */
const OPTIONAL_SIGNS = /[\u0300-\u036f\u093c\u09bc\u0901\u0902\u0981\u200c\u200d'’]/g;

/** The words and numbers of a text, written so that they can be compared. */
export const wordsOf = (text: string): readonly string[] =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(OPTIONAL_SIGNS, '')
    .replace(/\p{Nd}/gu, (digit) => String(DIGITS.indexOf(digit) % 10))
    .match(/\d+|[\p{L}\p{M}]+/gu) ?? [];

const sharedBeginning = (one: string, other: string): number => {
  const end = [...one].findIndex((letter, place) => letter !== other[place]);
  return end < 0 ? one.length : end;
};

const SAME = 1;
const FORM = 0.8;
const SLIP = 0.7;
const BEGINNING = 0.5;

/** From here on it is the same word: in another form, or with a wrong letter. */
export const SAME_WORD = SLIP;

/** How near what was typed comes to a word, from 0 to 1. */
function closeness(typed: string, word: string): number {
  if (typed === word) return SAME;

  const shared = sharedBeginning(typed, word);
  const ending = Math.max(typed.length, word.length) - shared;
  if (shared >= 4 && ending <= Math.min(3, shared - 2)) return FORM;

  return shared === typed.length ? BEGINNING : 0;
}

/** One letter is wrong, missing or too much, or two have changed places. */
function isSlip(typed: string, word: string): boolean {
  if (Math.abs(typed.length - word.length) > 1) return false;

  const start = sharedBeginning(typed, word);
  const [a, b] = [typed.slice(start), word.slice(start)];
  return (
    a.slice(1) === b.slice(1) ||
    a.slice(1) === b ||
    a === b.slice(1) ||
    (a.slice(2) === b.slice(2) && a[0] === b[1] && a[1] === b[0])
  );
}

/** In a shorter word another letter often makes another word. */
const LONG_WORD = 5;

/** Which of the words may be meant by what was typed, and how near they come to it. */
export function findForms(typed: string, words: ReadonlySet<string>): ReadonlyMap<string, number> {
  const near = [...words].map((word) => [word, closeness(typed, word)] as const);
  const forms = near.filter(([, how]) => how > 0);
  if (forms.length || typed.length < LONG_WORD) return new Map(forms);

  return new Map([...words].filter((word) => isSlip(typed, word)).map((word) => [word, SLIP]));
}
