import type { Article, Item } from '../../content';
import { fillers, negations } from './fillers';
import { findForms, SAME_WORD, wordsOf } from './words';

/** An item as the search sees it. */
interface Entry<T extends Item> {
  item: T;
  title: ReadonlySet<string>;
  /** All that can be read in it, and its keywords. */
  words: ReadonlySet<string>;
  keywords: readonly (readonly string[])[];
}

/** A word that was asked for. */
interface Asked {
  /** The words that may be meant by it, and how near they come. */
  forms: ReadonlyMap<string, number>;
  /** What few items hold says more than what all of them do. */
  weight: number;
}

/** How much of what was asked a title or a keyword holds counts more than the text. */
const TITLE = 2;
const KEYWORD = 3;

/** The weight of a word that matters in a keyword only. */
const SLIGHT = 0.1;

/** What holds much less of what was asked than the best text is left out, unless a keyword fits. */
const ENOUGH = 0.6;

/** Without the words that every sentence has, unless there are no others. */
function withoutFillers(words: readonly string[]): readonly string[] {
  const telling = words.filter((word) => word.length > 1 && !fillers.has(word));
  return telling.length ? telling : words;
}

const phrasesOf = (item: Item): readonly string[] =>
  (item as Partial<Article>).keywords?.split(',') ?? [];

/** Ids, dates, addresses and the names of files are no texts: they have no spaces, but signs. */
const isText = (value: string): boolean => /\s/.test(value) || /^[\p{L}\p{M}]+$/u.test(value);

const textsIn = (value: unknown): readonly string[] => {
  if (typeof value === 'string') return isText(value) ? [value.replace(/<[^>]*>/g, ' ')] : [];
  return value && typeof value === 'object' ? Object.values(value).flatMap(textsIn) : [];
};

function read<T extends Item>(item: T): Entry<T> {
  const { title, name } = item as { title?: string; name?: string };
  const titleWords = wordsOf(String(title ?? name ?? ''));
  return {
    item,
    title: new Set(titleWords),
    words: new Set([...titleWords, ...textsIn(item).flatMap(wordsOf)]),
    keywords: phrasesOf(item).map((phrase) => withoutFillers(wordsOf(phrase))),
  };
}

/** How near the words come to one that was asked for. */
const nearest = (words: ReadonlySet<string>, { forms }: Asked): number =>
  Math.max(0, ...[...forms].map(([word, closeness]) => (words.has(word) ? closeness : 0)));

const sum = (numbers: readonly number[]): number =>
  numbers.reduce((total, number) => total + number, 0);

const amountIn = (words: ReadonlySet<string>, asked: readonly Asked[]): number =>
  sum(asked.map((one) => one.weight * nearest(words, one)));

/** A keyword of several words counts as a whole: "hot baby" says nothing about a hot breast. */
function amountInKeyword(keyword: readonly string[], asked: readonly Asked[]): number {
  const found = keyword.flatMap(
    (word) => asked.find(({ forms }) => (forms.get(word) ?? 0) >= SAME_WORD) ?? [],
  );
  return found.length === keyword.length ? sum(found.map(({ weight }) => weight)) : 0;
}

function askFor(word: string, entries: readonly Entry<Item>[], all: ReadonlySet<string>): Asked {
  const forms = findForms(word, all);
  if (negations.has(word)) return { forms, weight: SLIGHT };

  const holders = entries.filter(({ words }) => [...forms.keys()].some((form) => words.has(form)));
  return { forms, weight: Math.log(1 + entries.length / Math.max(1, holders.length)) };
}

/**
 * Some texts would be cruel to meet by chance: they come for one of their keywords, word for word,
 * and for nothing else.
 */
function mayCome(item: Item, words: readonly string[]): boolean {
  if (!(item as Partial<Article>).onlyByKeywords) return true;

  const question = ` ${words.join(' ')} `;
  return phrasesOf(item).some((phrase) => question.includes(` ${wordsOf(phrase).join(' ')} `));
}

/** What somebody means who asks so, the best first. */
export function search<T extends Item>(items: readonly T[], question: string): readonly T[] {
  const words = wordsOf(question);
  const entries = items.filter((item) => mayCome(item, words)).map(read);
  const all = new Set(entries.flatMap((entry) => [...entry.words]));
  const asked = withoutFillers(words).map((word) => askFor(word, entries, all));

  const found = entries.map((entry) => {
    const inText = amountIn(entry.words, asked);
    const inTitle = amountIn(entry.title, asked);
    const inKeywords = Math.max(0, ...entry.keywords.map((one) => amountInKeyword(one, asked)));
    const amount = inText + KEYWORD * inKeywords;
    return { ...entry, inText, amount, rank: amount + TITLE * inTitle };
  });

  const most = Math.max(...found.map(({ inText }) => inText));
  return found
    .filter(({ amount }) => amount > 0 && amount >= most * ENOUGH)
    .toSorted((a, b) => b.rank - a.rank)
    .map(({ item }) => item);
}
