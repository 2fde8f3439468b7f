import { helpIn } from '../services/www/help';
import { readAdvice, type Advice } from '../testing/readAdvice';
import { textsWithHtml } from '../testing/textsWithHtml';
import { contentIn } from '.';
import { words as bn } from './bn/signs';
import { words as en } from './en/signs';
import { words as es } from './es/signs';
import { words as hi } from './hi/signs';
import { signs, type Answer, type Sign, type SignId, type SignWords } from './signs';
import { words as sv } from './sv/signs';

const wordsIn: Readonly<Record<string, SignWords>> = { en, sv, es, hi, bn };

/** A piece of advice, and the id of the text in which it stands. */
type Found = Advice & { id: string };

async function readAll(language: string): Promise<readonly Found[]> {
  const items = Object.values(await contentIn[language]!()).flat();
  const { help } = await helpIn[language]!();

  return [...items, { ...help, id: 'help' }].flatMap((item) =>
    textsWithHtml(item)
      .flatMap((html) => readAdvice(html, wordsIn[language]!))
      .map((advice) => ({ ...advice, id: item.id })),
  );
}

function isRight(id: string, sign: SignId, answer: Answer | undefined): boolean {
  const { asksFor, except }: Sign = signs[sign];
  return answer === asksFor || (!!except?.in.includes(id) && answer === except.asksFor);
}

/** Each sentence that contradicts `signs.ts`, beside one in another text that keeps to it. */
const findContradictions = (all: readonly Found[]): readonly string[] =>
  all.flatMap(({ id, text, signs: named, answers: [answer] }) =>
    named
      .filter((sign) => !isRight(id, sign, answer))
      .map((sign) => {
        const { asksFor } = signs[sign];
        const right = all.find(
          (other) => other.signs.includes(sign) && other.answers[0] === asksFor,
        );

        return [
          `${id} says "${answer}" to whoever ${sign}: ${text}`,
          `signs.ts says "${asksFor}"${right ? `, as does ${right.id}: ${right.text}` : ''}`,
        ].join('\n');
      }),
  );

const languages = Object.keys(contentIn);

test.each(languages)('no text in "%s" contradicts signs.ts', async (language) => {
  expect(findContradictions(await readAll(language))).toEqual([]);
});

test('a sentence that contradicts another one is shown beside it', () => {
  const found = [
    { id: 'one', html: '<p>Call the ward now if you have a bad headache.</p>' },
    { id: 'other', html: '<h2>Call today if</h2><ul><li>you have a bad headache</li></ul>' },
  ].flatMap(({ id, html }) => readAdvice(html, en).map((advice) => ({ ...advice, id })));

  expect(findContradictions(found)).toEqual([
    'other says "today" to whoever has a bad headache: you have a bad headache\n' +
      'signs.ts says "now", as does one: Call the ward now if you have a bad headache.',
  ]);
});

/** At night nobody reads "call now if …, and today if …" to its end. */
test.each(languages)('no sentence in "%s" gives two answers', async (language) => {
  const canWait = (answer: Answer) => answer === 'today' || answer === 'this week';
  const double = (await readAll(language)).filter(
    ({ signs: named, answers }) => named.length && answers.some(canWait) && !answers.every(canWait),
  );

  expect(double.map(({ id, text }) => `${id}: ${text}`)).toEqual([]);
});

test('signs.ts has every sign that an English text names', async () => {
  const unknown = (await readAll('en')).filter((advice) => !advice.signs.length);

  expect(
    unknown.map(({ id, text }) => `signs.ts doesn't know the sign that ${id} names: ${text}`),
  ).toEqual([]);
});

test.each(languages.filter((language) => language !== 'en'))(
  'who reads "%s" is warned of the same signs as an English reader',
  async (language) => {
    const own = await readAll(language);
    const isMissing = (id: string, sign: SignId) =>
      !own.some((advice) => advice.id === id && advice.signs.includes(sign));

    const missing = (await readAll('en')).flatMap(({ id, text, signs: named }) =>
      named
        .filter((sign) => isMissing(id, sign))
        .map(
          (sign) =>
            `${id} doesn't warn whoever ${sign}, or ${language}/signs.ts lacks its words: ${text}`,
        ),
    );

    expect(missing).toEqual([]);
  },
);
