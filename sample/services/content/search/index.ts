import type { Article, Item } from '../../../content';
import type { Meaning } from './meanings';
import { DANGERS } from './meanings/dangers';
import { understand, type Knowledge, type Part } from './understand';
import { wordListIn, type WordList } from './wordList';
import { wordsOf } from './words';

/** What a text says: its words, and what they mean. */
interface Text {
  words: ReadonlySet<string>;
  meanings: ReadonlySet<Meaning>;
}

/** An item as the search sees it. */
interface Entry<T extends Item> {
  item: T;
  title: Text;
  /** All that can be read in it. */
  all: Text;
  keywords: readonly (readonly Part[])[];
}

/** A part of the question, and how much it says. */
interface Asked extends Part {
  weight: number;
  weightInKeyword: number;
  /** A text without any such part has nothing to do with the question. */
  isTelling: boolean;
}

/** How much a title that holds what was asked, or a keyword that fits, counts more than the text. */
const TITLE = 1;
const KEYWORD = 5;

/** Another word for what was asked counts a little less than the word itself. */
const SAME_MEANING = 0.8;

/** What comes much less near to the question than the best is left out. */
const ENOUGH = 0.38;

/** Who asks why her baby won't wake or eat needs no recipes: they know only half of it. */
const ENOUGH_FOR_HALF = 0.5;

/** They tell whom a question is about, or turn it round, and say little about a text. */
const SLIGHT: readonly Meaning[] = ['i', 'not', 'silent'];
const CONTEXT: readonly Meaning[] = [
  ...SLIGHT,
  'baby',
  'pregnant',
  'afterBirth',
  'partner',
  'firstTime',
  'birth',
  'heavy',
];

/** Nearly every text has such words, and none is about them. */
const BY_CHANCE: readonly Meaning[] = ['name'];

/** How much a part of the question says where it stands in a keyword. */
const IN_KEYWORD = { slight: 0.3, context: 0.5, usual: 1.5, danger: 2.5 };
const CONTEXT_IN_TEXT = 0.2;

/** What has been taken for a word like it may mean something else. */
const GUESSED = 0.6;

/** Ids, dates, addresses and the names of files are no texts: they have no spaces, but signs. */
const isText = (value: string): boolean => /\s/.test(value) || /^[\p{L}\p{M}]+$/u.test(value);

const textsIn = (value: unknown): readonly string[] => {
  if (typeof value === 'string') return isText(value) ? [value.replace(/<[^>]*>/g, ' ')] : [];
  return value && typeof value === 'object' ? Object.values(value).flatMap(textsIn) : [];
};

function readText(texts: readonly string[], list: WordList): Text {
  const words = new Set(texts.flatMap(wordsOf));
  return {
    words,
    meanings: new Set([...words].flatMap((word) => [...(list.words.get(word) ?? [])])),
  };
}

function read<T extends Item>(item: T, own: WordList, english: WordList): Entry<T> {
  const { title, name, keywords = '', ...rest } = item as Partial<Article> & { name?: string };
  const heading = [String(title ?? name ?? '')];
  return {
    item,
    title: readText(heading, own),
    all: readText([...heading, ...textsIn(rest)], own),
    keywords: keywords
      .split(',')
      .filter((keyword) => keyword.trim())
      .map((keyword) =>
        understand(keyword, { lists: [english], texts: new Set(wordsOf(keyword)) }),
      ),
  };
}

const shareMeaning = (one: ReadonlySet<Meaning>, other: ReadonlySet<Meaning>): boolean =>
  [...one].some((meaning) => other.has(meaning));

/** How near a text comes to a part of the question. */
function closeness({ words, meanings }: Text, asked: Part): number {
  if ([...asked.words, ...asked.forms].some((word) => words.has(word))) return 1;
  return shareMeaning(asked.meanings, meanings) ? SAME_MEANING : 0;
}

const sum = (numbers: readonly number[]): number =>
  numbers.reduce((total, number) => total + number, 0);

const amountIn = (text: Text, asked: readonly Asked[]): number =>
  sum(asked.map((part) => part.weight * closeness(text, part)));

const isSame = (one: Part, other: Part): boolean =>
  one.words.some((word) => other.words.includes(word)) ||
  shareMeaning(one.meanings, other.meanings);

/** A keyword of several words counts as a whole: "hot baby" says nothing about a hot breast. */
function findKeywords({ keywords }: Entry<Item>, asked: readonly Asked[]): ReadonlySet<Asked> {
  const found = keywords.flatMap((keyword) => {
    const places = keyword.map((part) => asked.filter((one) => isSame(one, part)));
    return places.every(({ length }) => length) ? places.flat() : [];
  });
  return new Set(found);
}

function weigh(part: Part, entries: readonly Entry<Item>[]): Asked {
  const { meanings, isGuessed } = part;
  const isOnly = (some: readonly Meaning[]) =>
    meanings.size > 0 && [...meanings].every((meaning) => some.includes(meaning));
  if (isOnly(SLIGHT)) {
    return { ...part, weight: 0, weightInKeyword: IN_KEYWORD.slight, isTelling: false };
  }

  if (isOnly(BY_CHANCE)) {
    return { ...part, weight: 0, weightInKeyword: IN_KEYWORD.usual, isTelling: true };
  }

  // What few texts hold says more than what all of them do.
  const holders = entries.filter(({ all }) => closeness(all, part)).length;
  const weight = Math.log(1 + entries.length / Math.max(1, holders));
  if (isOnly(CONTEXT)) {
    return {
      ...part,
      weight: weight * CONTEXT_IN_TEXT,
      weightInKeyword: IN_KEYWORD.context,
      isTelling: false,
    };
  }

  const isDanger = DANGERS.some((meaning) => meanings.has(meaning));
  const weightInKeyword = isDanger ? IN_KEYWORD.danger : IN_KEYWORD.usual;
  const certainty = isGuessed ? GUESSED : 1;
  return {
    ...part,
    weight: weight * certainty,
    weightInKeyword: weightInKeyword * certainty,
    isTelling: true,
  };
}

const ILL: ReadonlySet<Meaning> = new Set(['ill']);

/** What is said of a baby in a word that nobody knows may be a sign that something is wrong. */
function fearTheWorst(parts: readonly Part[], entries: readonly Entry<Item>[]): readonly Part[] {
  if (!parts.some(({ meanings }) => meanings.has('baby'))) return parts;

  const isKnown = (part: Part) =>
    part.meanings.size > 0 || entries.some(({ all }) => closeness(all, part) > 0);
  return parts.map((part) => (isKnown(part) ? part : { ...part, meanings: ILL, isGuessed: true }));
}

/** What somebody means who asks so, the best first. */
export async function search<T extends Item>(
  items: readonly T[],
  question: string,
  language: string,
): Promise<readonly T[]> {
  const [own, english] = await Promise.all([wordListIn(language), wordListIn('en')]);
  const entries = items.map((item) => read(item, own, english));
  const knowledge: Knowledge = {
    lists: [...new Set([own, english])],
    texts: new Set(entries.flatMap(({ all }) => [...all.words])),
  };
  const parts = fearTheWorst(understand(question, knowledge), entries);
  const asked = parts.map((part) => weigh(part, entries));
  const certain = asked.filter(({ isGuessed }) => !isGuessed);
  const telling = asked.filter(({ isTelling }) => isTelling);
  const isAfraid = asked.some(({ meanings }) => meanings.has('fear'));

  const found = entries.map((entry) => {
    // Some texts would be cruel to meet by chance: they come for their keywords, and for nothing else.
    const { onlyByKeywords } = entry.item as Partial<Article>;
    const inKeyword = findKeywords(entry, onlyByKeywords ? certain : asked);
    const inKeywords = sum([...inKeyword].map((one) => one.weightInKeyword));
    const held = telling.filter(
      (one) => inKeyword.has(one) || one.weight * closeness(entry.all, one) > 0,
    );
    const isOther = telling.length > 0 && !held.length;
    const isHidden = isOther || (onlyByKeywords && (isAfraid || !inKeywords));
    const inText = amountIn(entry.all, asked) + TITLE * amountIn(entry.title, asked);
    return {
      item: entry.item,
      rank: isHidden ? 0 : KEYWORD * inKeywords + inText,
      enough: held.length < telling.length ? ENOUGH_FOR_HALF : ENOUGH,
    };
  });

  const most = Math.max(...found.map(({ rank }) => rank));
  return found
    .filter(({ rank, enough }) => rank > 0 && rank >= most * enough)
    .toSorted((a, b) => b.rank - a.rank)
    .map(({ item }) => item);
}
