import { meaningsIn, type Meaning } from './meanings';
import { wordsOf } from './words';

/** The words and phrases of a language, by what they mean. */
export type WordList = ReadonlyMap<Meaning, readonly string[]>;

const simplify = (text: string): string => wordsOf(text).join(' ');

/** The list of a language, or the English one for a language that has none. */
export async function readWordList(language: string): Promise<WordList> {
  const list = await (meaningsIn[language] ?? meaningsIn.en)();
  return new Map(
    Object.entries(list).map(([meaning, entries]) => [
      meaning as Meaning,
      entries.split(',').map(simplify),
    ]),
  );
}

/** Every meaning that has a word or a phrase in the text. */
export function meaningsOf(text: string, list: WordList): readonly Meaning[] {
  const words = ` ${simplify(text)} `;
  const isInText = (entry: string) => words.includes(` ${entry} `);
  return [...list].filter(([, entries]) => entries.some(isInText)).map(([meaning]) => meaning);
}
