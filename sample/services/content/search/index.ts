import MiniSearch, { type QueryCombination, type SearchResult } from 'minisearch';
import type { Item } from '../../../content';
import { readQuestion, type Question } from './question';
import { makeSearchIndex, type Entry, type SearchIndex } from './searchIndex';

type Entries<T extends Item> = readonly Entry<T>[];

const indexes = new WeakMap<readonly Item[], Promise<SearchIndex>>();

/** Made with the first question about these items, and kept for the next. */
function indexOf(items: readonly Item[], language: string): Promise<SearchIndex> {
  const known = indexes.get(items);
  if (known) return known;

  const index = makeSearchIndex(items, language);
  indexes.set(items, index);
  index.catch(() => indexes.delete(items));
  return index;
}

const entryOf = <T extends Item>(result: SearchResult): Entry<T> => result as unknown as Entry<T>;

/** The articles that match a question, the best first. */
function findMatches<T extends Item>({ engine }: SearchIndex, question: Question) {
  const { typed, telling, tellingBesidesBaby, tellingBesidesLoss, means } = question;

  const find = (query: QueryCombination, filter: (entry: Entry<T>) => boolean): Entries<T> =>
    engine
      .search(query, { filter: (result) => filter(entryOf<T>(result)) })
      .map((result) => entryOf<T>(result));

  const isUrgent = (entry: Entry<T>) => entry.isUrgent;
  // Who is afraid of a loss hasn't had it.
  const isOpen = ({ onlyFor }: Entry<T>) =>
    !onlyFor || (!means('fear') && onlyFor.some((meanings) => meanings.every(means)));

  const words = telling.length ? telling : typed;
  const about = ['title', 'keywords', ...(means('not') ? ['negated'] : [])];
  // The small words decide between those that answer: "I don't want" stands in a title, too.
  const anyWord: QueryCombination = { queries: [...words, ...typed], combineWith: 'OR' };

  return {
    /** Their title and keywords hold all telling words. */
    answers: find({ queries: [...words, anyWord], fields: about, combineWith: 'AND' }, isOpen),
    /** They hold any of the words anywhere. */
    found: find({ queries: [...words], fields: [...about, 'text'] }, isOpen),
    /** The alarms in what she says besides "baby". */
    alarmsBesidesBaby: find({ queries: [...tellingBesidesBaby], fields: about }, isUrgent),
    /** The same without those that only "stillbirth" finds. */
    alarmsBesidesLoss: find({ queries: [...tellingBesidesLoss], fields: about }, isUrgent),
    /** Without a word of the question in it, any alarm. */
    bestAlarm: find({ queries: [...telling, MiniSearch.wildcard] }, isUrgent).slice(0, 1),
    helpline: find({ queries: ['helpline'] }, isUrgent).slice(0, 1),
  };
}

type Matches<T extends Item> = ReturnType<typeof findMatches<T>>;

const isAnswered = ({ telling }: Question, { answers }: Matches<Item>): boolean =>
  telling.length > 0 && answers.length > 0;

/** Who writes a sentence may be in danger. "Pelvic floor exercises" are no alarm. */
const isSentence = ({ typed, telling }: Question): boolean => typed.length > telling.length;

/** Who has lost a child must not read on about feeding and sleep. */
function writtenForLoss<T extends Item>(question: Question, matches: Matches<T>): Entries<T> {
  const { answers, found, alarmsBesidesBaby, alarmsBesidesLoss } = matches;
  // "Lost my baby movements" is an alarm, "stillbirth" alone is none.
  const firstAlarm = isAnswered(question, matches) ? [] : alarmsBesidesLoss.slice(0, 1);

  const isKind = ({ id, onlyFor }: Entry<T>) =>
    onlyFor || alarmsBesidesBaby.some((alarm) => alarm.id === id);

  return [...firstAlarm, ...answers, ...found].filter(isKind);
}

/** Whatever several words without an answer mean, somebody answers tonight. */
function helpFor<T extends Item>(
  question: Question,
  matches: Matches<T>,
  isOffered: (item: T) => boolean,
): Entries<T> {
  if (question.typed.length < 2 || isAnswered(question, matches)) return [];

  const { found, bestAlarm, helpline } = matches;
  const best = found.filter(({ item }) => isOffered(item)).slice(0, 1);
  const firstOnes = isSentence(question) ? [...bestAlarm, ...best] : [...best, ...bestAlarm];

  return [...firstOnes, ...helpline];
}

/**
 * Everything that holds a word of the question, in this order:
 *
 * 1. who answers tonight, if she wants to die
 * 2. if she has lost a child, what was written for her and the alarms in her words, and no more
 * 3. the best match, the best alarm and the helplines, if several words have no answer
 * 4. what answers the question
 * 5. the rest
 *
 * An alarm on top is shown in any category that has no answer of its own, and below its answers if
 * she has written a sentence. An article on a loss that she has named is shown in all.
 */
export async function search<T extends Item>(
  items: readonly T[],
  text: string,
  language: string,
  isOffered: (item: T) => boolean = () => true,
): Promise<readonly T[]> {
  const index = await indexOf(items, language);
  const question = readQuestion(text, index.lists);
  const matches = findMatches<T>(index, question);
  const { answers, found, helpline } = matches;

  const answersHere = answers.filter(({ item }) => isOffered(item));
  const isAnsweredHere = answersHere.length > 0;
  // The same words may tell of another danger: a child has hit his head, or a man hits her.
  const otherAlarms = answers.filter(({ item, isUrgent }) => isUrgent && !isOffered(item));
  const otherAlarm = isAnsweredHere && isSentence(question) ? otherAlarms.slice(0, 1) : [];

  const lifeline = question.means('wantsToDie') ? helpline : [];
  const namesLoss = found.some(({ onlyFor }) => onlyFor);
  const help = namesLoss ? [] : helpFor(question, matches, isOffered);
  const others =
    namesLoss && question.tellsOfLoss
      ? writtenForLoss(question, matches)
      : [...help, ...answersHere, ...otherAlarm, ...answers, ...found];

  const isShown = (entry: Entry<T>, place: number) =>
    isOffered(entry.item) ||
    entry.onlyFor ||
    [...lifeline, ...otherAlarm].includes(entry) ||
    (place === lifeline.length && entry.isUrgent && !isAnsweredHere);

  return [...new Set([...lifeline, ...others].filter(isShown).map(({ item }) => item))];
}
