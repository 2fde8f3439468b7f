import { meaningsIn, type Meaning, type WordsByMeaning } from './meanings';
import { wordsOf } from './words';

interface Phrase {
  words: readonly string[];
  meanings: ReadonlySet<Meaning>;
}

export interface WordList {
  /** Single words. */
  words: ReadonlyMap<string, ReadonlySet<Meaning>>;
  /** Several words that mean something together, the longest first. */
  phrases: readonly Phrase[];
  /** Every word in it, also those that stand in phrases only. */
  all: ReadonlySet<string>;
  isInLatinLetters: boolean;
}

function makeWordList(list: WordsByMeaning): WordList {
  const entries = new Map<string, Set<Meaning>>();
  for (const [meaning, texts] of Object.entries(list) as [Meaning, string][]) {
    for (const text of texts.split(',')) {
      const entry = wordsOf(text).join(' ');
      entries.set(entry, (entries.get(entry) ?? new Set()).add(meaning));
    }
  }

  const isPhrase = ([entry]: readonly [string, unknown]) => entry.includes(' ');
  const all = [...entries];
  return {
    words: new Map(all.filter((entry) => !isPhrase(entry))),
    phrases: all
      .filter(isPhrase)
      .map(([entry, meanings]) => ({ words: entry.split(' '), meanings }))
      .toSorted((a, b) => b.words.length - a.words.length),
    all: new Set(all.flatMap(([entry]) => entry.split(' '))),
    isInLatinLetters: /^[a-z]/.test(all[0]![0]),
  };
}

const made = new Map<string, Promise<WordList>>();

/** The list of a language, or the English one for a language that has none. */
export function wordListIn(language: string): Promise<WordList> {
  const known = made.get(language);
  if (known) return known;

  const list = (meaningsIn[language] ?? meaningsIn.en)().then(makeWordList);
  made.set(language, list);
  return list;
}
