import { differenceOf, soundOf } from './likeness';
import type { Meaning } from './meanings';
import type { WordList } from './wordList';
import { wordsOf } from './words';

/** A part of a question, and what it may mean. */
export interface Part {
  /** The word, or the words that may have been meant by it. A phrase has none. */
  words: readonly string[];
  /** Other forms of it that the texts have: "walks" for "walk". */
  forms: readonly string[];
  meanings: ReadonlySet<Meaning>;
  /** The word was nowhere, and has been taken for others like it. */
  isGuessed: boolean;
}

export interface Knowledge {
  /** The list of her language, then those that she may use besides. */
  lists: readonly WordList[];
  /** The words of the texts that are searched. */
  texts: ReadonlySet<string>;
}

const meaningsOf = (word: string, lists: readonly WordList[]): readonly Meaning[] => [
  ...(lists.find(({ words }) => words.has(word))?.words.get(word) ?? []),
];

/** Below it, a word with other letters is taken for the same. A short one soon is another word. */
const mostDifference = (sound: string): number => Math.max(0.5, 0.15 * sound.length);

/** What she is still typing, or a word with another ending. */
const isBeginning = (typed: string, known: string): boolean =>
  typed.length > 2 && known.startsWith(typed);

const hasLongerEnding = (word: string, other: string): boolean =>
  other.length > 3 && word.startsWith(other) && word.length - other.length < 4;

/** A part of a compound, as "andning" in "andningsuppehåll". */
const isInCompound = (typed: string, known: string): boolean =>
  known.length > 4 && (typed.startsWith(known) || typed.endsWith(known));

function likenessOf(typed: string, known: string): number {
  const difference = differenceOf(typed, known);
  if (difference <= mostDifference(typed)) return difference;
  if (isBeginning(typed, known) || hasLongerEnding(typed, known)) return 1.5;
  // The longer the part, the more it says.
  return isInCompound(typed, known) ? 3 - known.length / typed.length : Infinity;
}

interface Likeness {
  words: readonly string[];
  difference: number;
}

/** The words that come nearest to one that is nowhere. */
function findLike(typed: string, words: ReadonlySet<string>): Likeness {
  const sound = soundOf(typed);
  const likeness = [...words].map((word) => [word, likenessOf(sound, soundOf(word))] as const);
  const difference = Math.min(...likeness.map(([, one]) => one));
  const nearest = likeness.filter(([, one]) => one === difference && one < Infinity);
  return { words: nearest.map(([word]) => word), difference };
}

/** What was typed, or what may have been meant by it if it is nowhere. */
function spell(typed: string, { lists, texts }: Knowledge): Part {
  const isListed = lists.some(({ all }) => all.has(typed));
  const forms = [...texts].filter(
    (word) => word === typed || hasLongerEnding(typed, word) || hasLongerEnding(word, typed),
  );
  const isKnown = isListed || forms.length > 0 || /^\d/.test(typed);
  const like = isKnown
    ? undefined
    : [...lists.map(({ all }) => all), texts]
        .map((words) => findLike(typed, words))
        .find(({ words }) => words.length);
  const meant = isListed ? [typed] : (like?.words ?? forms);

  return {
    words: [...new Set([typed, ...meant])],
    forms,
    meanings: new Set(meant.flatMap((word) => meaningsOf(word, lists))),
    // What sounds the same is the same word in other letters.
    isGuessed: !isKnown && like?.difference !== 0,
  };
}

const means = (part: Part | undefined, meaning: Meaning): boolean => !!part?.meanings.has(meaning);

/** Words that may stand between those of a phrase: "the waters have broken", "lost my baby". */
const isSlight = (part: Part): boolean =>
  means(part, 'silent') || means(part, 'i') || means(part, 'not');

const MOST_BETWEEN = 2;

/** How many parts a phrase takes, if it begins here. */
function lengthOfPhrase(
  phrase: readonly string[],
  parts: readonly Part[],
  start: number,
): number | undefined {
  let place = start;
  for (const word of phrase) {
    const isHere = () => parts[place]?.words.includes(word);
    const last = place === start ? start : place + MOST_BETWEEN;
    while (place < last && !isHere() && parts[place] && isSlight(parts[place]!)) place += 1;
    if (!isHere()) return undefined;
    place += 1;
  }
  return place - start;
}

/** Several words that mean something together become one part. */
function joinPhrases(parts: readonly Part[], { phrases }: WordList): readonly Part[] {
  let joined = parts;
  for (const phrase of phrases) {
    for (let start = 0; start < joined.length; start += 1) {
      const length = lengthOfPhrase(phrase.words, joined, start);
      if (!length) continue;

      const taken = joined.slice(start, start + length);
      const isGuessed = taken.some((part) => part.isGuessed);
      const whole = { words: [], forms: [], meanings: phrase.meanings, isGuessed };
      const negation = taken.find((part) => means(part, 'not'));
      joined = joined.toSpliced(start, length, whole, ...(negation ? [negation] : []));
    }
  }
  return joined;
}

const numberIn = (part: Part | undefined): number => Number(part?.words[0] ?? NaN);

const isWithin = (number: number, least: number, most: number): boolean =>
  number >= least && number <= most;

const trimesterOf = (week: number): Meaning =>
  week < 14 ? 'firstWeeks' : week < 28 ? 'middleWeeks' : 'lastWeeks';

/** What a number stands for: a week of pregnancy, a fever in °C or °F, or a blood pressure. */
function meaningOfNumber(parts: readonly Part[], index: number): Meaning | undefined {
  const number = numberIn(parts[index]);
  const [before, after] = [parts[index - 1], parts[index + 1]];
  if (means(before, 'week') || means(after, 'week')) return trimesterOf(number);

  const isPressure =
    isWithin(number, 120, 250) && parts.some((part) => isWithin(numberIn(part), 60, 130));
  if (isPressure) return 'pressure';

  const isExact = means(after, 'degree') || !Number.isNaN(numberIn(after));
  const isOther = means(after, 'measure') || parts.some((part) => means(part, 'pregnant'));
  const isHigh = isWithin(number, 38, 42) || isWithin(number, 100, 107);
  return isHigh && (isExact || !isOther) ? 'fever' : undefined;
}

const readNumbers = (parts: readonly Part[]): readonly Part[] =>
  parts.map((part, index) => {
    if (Number.isNaN(numberIn(part)) || part.meanings.size) return part;
    return { ...part, meanings: new Set([meaningOfNumber(parts, index) ?? 'silent']) };
  });

const SILENT: readonly Meaning[] = ['silent', 'week', 'degree', 'measure'];

/** What every sentence is full of says nothing about its subject. */
const isSilent = ({ meanings }: Part): boolean =>
  meanings.size > 0 && [...meanings].every((meaning) => SILENT.includes(meaning));

/** Who says "I" three times means it once. */
const withoutRepeated = (parts: readonly Part[]): readonly Part[] => {
  const nameOf = ({ meanings, words }: Part) => [...(meanings.size ? meanings : words)].join();
  const names = parts.map(nameOf);
  return parts.filter((part, index) => names.indexOf(nameOf(part)) === index);
};

/**
 * Hindi and Bengali are often typed in Latin letters. Then a word is first looked for in her own
 * language: "more" is "dies" there.
 */
function spellAll(words: readonly string[], knowledge: Knowledge): readonly Part[] {
  const [own, ...others] = knowledge.lists;
  const isLatin = (word: string) => /^[a-z]/.test(word);
  const isForeign = (word: string) => isLatin(word) && !others.some(({ all }) => all.has(word));
  const isInOtherLetters = !own!.isInLatinLetters && words.some(isForeign);

  return words.map((word) => {
    if (!isInOtherLetters || !isLatin(word)) return spell(word, knowledge);

    const inOwn = spell(word, { lists: [own!], texts: new Set() });
    const isSure = !inOwn.isGuessed || (inOwn.words.length > 1 && isForeign(word));
    return isSure ? inOwn : spell(word, knowledge);
  });
}

/** What is meant by a question, or by one of the keywords for which an article comes. */
export function understand(question: string, knowledge: Knowledge): readonly Part[] {
  const words = spellAll(wordsOf(question), knowledge);
  const parts = readNumbers(knowledge.lists.reduce(joinPhrases, words));
  const telling = withoutRepeated(parts.filter((part) => !isSilent(part)));
  return telling.length ? telling : parts;
}
