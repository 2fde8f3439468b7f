import { contentIn } from '../content';
import { words as bn } from '../content/bn/signs';
import { words as en } from '../content/en/signs';
import { words as es } from '../content/es/signs';
import { words as hi } from '../content/hi/signs';
import { signs, type Answer, type SignId, type SignWords } from '../content/signs';
import { words as sv } from '../content/sv/signs';
import { helpIn } from '../services/www/help';
import { textsWithHtml } from './textsWithHtml';

const wordsIn: Readonly<Record<string, SignWords>> = { en, sv, es, hi, bn };

/** What a text tells the reader to do about one or more signs. */
export interface Advice {
  /** The id of the text. */
  id: string;
  text: string;
  signs: readonly SignId[];
  /** The quickest first: "Call the emergency number now" is two of them. */
  answers: readonly Answer[];
}

const allSigns = Object.keys(signs) as SignId[];

/** Some letters of Hindi and Bengali can be written in two ways that look the same. */
const find = (words: RegExp, text: string) =>
  [...text.matchAll(new RegExp(words.source.normalize('NFC'), 'gi'))].map((match) => ({
    start: match.index,
    end: match.index + match[0].length,
  }));

/** Finds the signs in a text. Words of an exact sign don't count again for a more general one. */
function signsIn(text: string, { signs: words }: SignWords): readonly SignId[] {
  const taken: { start: number; end: number }[] = [];

  return allSigns.filter((sign) => {
    const found = words[sign] ? find(words[sign], text) : [];
    const isNamed = found.some(
      ({ start, end }) => !taken.some((other) => other.start <= start && end <= other.end),
    );

    taken.push(...found);
    return isNamed;
  });
}

const answersIn = (text: string, { answers }: SignWords): readonly Answer[] =>
  (Object.keys(answers) as Answer[]).filter((answer) => find(answers[answer], text).length > 0);

const END_OF_SENTENCE = /(?<=[.!।]["”»]?) /;
const isWhole = (sentence: string) => /[.!?।]["”»]?$/.test(sentence);

/** "Your palms itch. Call today." is one piece of advice. */
function joinAnswer(sentences: readonly Advice[], sentence: Advice): readonly Advice[] {
  const before = sentences.at(-1);
  const isAnswer =
    before?.signs.length &&
    !before.answers.length &&
    !sentence.signs.length &&
    sentence.answers.length;
  if (!isAnswer) return [...sentences, sentence];

  const joined = { ...sentence, text: `${before.text} ${sentence.text}`, signs: before.signs };
  return [...sentences.slice(0, -1), joined];
}

/**
 * A list item takes its answers from above the list, except for sentences with answers of their
 * own.
 */
function readPoint(
  id: string,
  sentences: readonly Advice[],
  aboveTheList: readonly Answer[],
): readonly Advice[] {
  const own = sentences.filter(({ answers }) => answers.length);
  const others = sentences.filter(({ answers }) => !answers.length);
  const point = {
    id,
    text: others.map(({ text }) => text).join(' '),
    signs: others.flatMap((sentence) => sentence.signs),
    answers: aboveTheList,
  };

  return others.length && aboveTheList.length ? [point, ...own] : own;
}

export function readAdvice(id: string, html: string, language: string): readonly Advice[] {
  const words = wordsIn[language]!;
  let aboveTheList: readonly Answer[] = [];

  return [...html.matchAll(/<(h2|p|li)\b[^>]*>(.*?)<\/\1>/gs)].flatMap(([, tag, inner = '']) => {
    const sentences = inner
      .replace(/<[^>]*>/g, '')
      .replace(/\s+/g, ' ')
      .trim()
      .normalize('NFC')
      .split(END_OF_SENTENCE)
      .map((text) => ({ id, text, signs: signsIn(text, words), answers: answersIn(text, words) }))
      .reduce(joinAnswer, []);
    if (tag === 'li') return readPoint(id, sentences, aboveTheList);

    aboveTheList = sentences.at(-1)?.answers ?? [];
    // A sentence that goes on in a list ("Call now if") is no advice by itself.
    return sentences.filter(({ text, answers }) => answers.length && isWhole(text));
  });
}

/** The advice in all content of a language: articles, pages, messages and the rest. */
export async function readAllAdvice(language: string): Promise<readonly Advice[]> {
  const items = Object.values(await contentIn[language]!()).flat();
  const { help } = await helpIn[language]!();

  return [...items, { ...help, id: 'help' }].flatMap((item) =>
    textsWithHtml(item).flatMap((html) => readAdvice(item.id, html, language)),
  );
}
