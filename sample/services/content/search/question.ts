import type { Query, QueryCombination } from 'minisearch';
import type { Meaning } from './meanings';
import { SILENT } from './searchIndex';
import { meaningsOf, type WordList } from './wordList';
import { wordsOf } from './words';

/** What is typed into a search field. */
export interface Question {
  /** All its words. */
  typed: readonly string[];
  /** The words that say what it is about. */
  telling: readonly Query[];
  /** The same without "baby", which stands in most articles on what can't wait. */
  tellingBesidesBaby: readonly Query[];
  /** The same without the names of a stillbirth either. */
  tellingBesidesLoss: readonly Query[];
  /** Whether it has a word or phrase of that meaning. */
  means: (meaning: Meaning) => boolean;
  /** Whether she writes that she has lost a child. */
  tellsOfLoss: boolean;
}

/** "Baby loss of appetite" and "lost the baby weight" only sound like the loss of a baby. */
const OTHER_LOSS = /\bloss of\b|\bbaby weight\b/gi;

/** "Miscarriage" isn't among them: who asks what causes one is afraid of it. */
const LOSSES: readonly Meaning[] = ['lostPregnancy', 'lostBaby', 'stillborn', 'died', 'grief'];

const isNumber = (word: string): boolean => /^\d/.test(word);

const isShort = (word: string): boolean => /^(\p{L}\p{M}*){1,2}$/u.test(word);

/** What a week of pregnancy is called in the keywords. */
function weekOfPregnancy(week: number, list: WordList): QueryCombination {
  const names: readonly Meaning[] = ['pregnant', week < 28 ? 'middleWeeks' : 'lastWeeks'];
  return { queries: names.map((name) => list.get(name)![0]!), combineWith: 'OR' };
}

function tellingWords(
  typed: readonly string[],
  lists: readonly WordList[],
  silent: readonly Meaning[] = SILENT,
): readonly Query[] {
  const means = (word: string | undefined, meaning: Meaning) =>
    lists.some((list) => list.get(meaning)!.includes(word ?? ''));

  const isKnown = (word: string) =>
    lists.some((list) =>
      [...list].some(([meaning, entries]) => meaning !== 'silent' && entries.includes(word)),
    );

  // "30th" and "30:e" are read like "30", but "30 w" is a week, and "100 bp" a blood pressure.
  const isEnding = (word: string, place: number) =>
    isShort(word) && isNumber(typed[place - 1] ?? '') && !isKnown(word);

  const words = typed.filter((word, place) => !isEnding(word, place));

  return words.flatMap((word, place): Query | readonly Query[] => {
    if (silent.some((meaning) => means(word, meaning))) return [];
    if (!isNumber(word)) return word;

    const beside = [words[place - 1], words[place + 1]];
    const isWeek = beside.some((one) => means(one, 'week'));
    // Nobody tells a baby's age in so many weeks.
    if (isWeek && Number(word) >= 14) return weekOfPregnancy(Number(word), lists[0]!);
    return isWeek || beside.some((one) => means(one, 'measure')) ? [] : word;
  });
}

export function readQuestion(text: string, lists: readonly WordList[]): Question {
  const typed = wordsOf(text);
  const withoutOtherLoss = text.replace(OTHER_LOSS, ' ');
  const meanings = new Set(lists.flatMap((list) => meaningsOf(withoutOtherLoss, list)));
  const means = (meaning: Meaning) => meanings.has(meaning);

  return {
    typed,
    telling: tellingWords(typed, lists),
    tellingBesidesBaby: tellingWords(typed, lists, [...SILENT, 'baby']),
    tellingBesidesLoss: tellingWords(typed, lists, [...SILENT, 'baby', 'stillborn']),
    means,
    tellsOfLoss: LOSSES.some(means),
  };
}
