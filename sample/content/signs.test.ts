/*
 * Holds the texts of each language against the list in `signs.ts`. `readAllAdvice` yields pieces
 * of advice with a text id, the signs they name and the answers they give, and `answerTo` looks up
 * what the list asks for. A text fails when its first answer differs from the list, when it mixes
 * an urgent answer with one that can wait, or when a translation leaves out a sign that the
 * English text names. The tests turn problems into readable lines and expect none, so a failure
 * prints the texts concerned.
 */
import { readAdvice, readAllAdvice, type Advice } from '../testing/readAdvice';
import { contentIn } from '.';
import { signs, type Answer, type Sign, type SignId } from './signs';

/** What a sign asks for in the text with this id. */
function answerTo(sign: SignId, id: string): Answer {
  // The annotation widens the entry to `Sign`. The entries keep their literal types, and those
  // without an exception have no `except` that could be taken out.
  const { asksFor, except }: Sign = signs[sign];
  // For 'feels burning when she pees' the id 2102 gives `now`, and an id outside that list gives
  // `today`.
  return except?.in.includes(id) ? except.asksFor : asksFor;
}

/** Each sentence that contradicts `signs.ts`, beside one in another text that keeps to it. */
const findContradictions = (all: readonly Advice[]): readonly string[] =>
  all.flatMap(({ id, text, signs: named, answers: [answer] }) =>
    named
      .filter((sign) => answer !== answerTo(sign, id))
      .map((sign) => {
        const asksFor = answerTo(sign, id);
        // Searches all the texts, not just the later ones, for the first that names the sign and
        // opens with the right answer. If there is none, the message ends after what the list
        // says.
        const right = all.find(
          (other) => other.signs.includes(sign) && other.answers[0] === asksFor,
        );

        return [
          `${id} says "${answer}" to whoever ${sign}: ${text}`,
          `signs.ts says "${asksFor}"${right ? `, as does ${right.id}: ${right.text}` : ''}`,
        ].join('\n');
      }),
  );

/**
 * Taken from the keys of `contentIn`, so a language that is added there is tested without a change
 * here.
 */
const languages = Object.keys(contentIn);

test.each(languages)('no text in "%s" contradicts signs.ts', async (language) => {
  expect(findContradictions(await readAllAdvice(language))).toEqual([]);
});

test('a sentence that contradicts another one is shown beside it', () => {
  // The list asks for `now` with a bad headache. The first text keeps to that, so only the second
  // is reported, with the first as its counterpart.
  const advice = [
    ...readAdvice('one', '<p>Call the ward now if you have a bad headache.</p>', 'en'),
    ...readAdvice('other', '<h2>Call today if</h2><ul><li>you have a bad headache</li></ul>', 'en'),
  ];

  expect(findContradictions(advice)).toEqual([
    'other says "today" to whoever has a bad headache: you have a bad headache\n' +
      'signs.ts says "now", as does one: Call the ward now if you have a bad headache.',
  ]);
});

/** At night nobody reads "call now if …, and today if …" to its end. */
test.each(languages)('no sentence in "%s" gives two answers', async (language) => {
  const canWait = (answer: Answer) => answer === 'today' || answer === 'this week';
  // `now` with `today` is caught, since some answers can wait but not all of them. `today` with
  // `this week` passes, as does `hospital` with `now`. Advice without a known sign is left to the
  // next test.
  const double = (await readAllAdvice(language)).filter(
    ({ signs: named, answers }) => named.length && answers.some(canWait) && !answers.every(canWait),
  );

  expect(double.map(({ id, text }) => `${id}: ${text}`)).toEqual([]);
});

test('signs.ts has every sign that an English text names', async () => {
  // The other tests go through the signs of each piece of advice, so one with an empty list would
  // pass them unseen.
  const unknown = (await readAllAdvice('en')).filter((advice) => !advice.signs.length);

  expect(
    unknown.map(({ id, text }) => `signs.ts doesn't know the sign that ${id} names: ${text}`),
  ).toEqual([]);
});

test.each(languages.filter((language) => language !== 'en'))(
  'who reads "%s" is warned of the same signs as an English reader',
  async (language) => {
    // The ids of all that is translated, whatever key it stands under. A text that this language
    // doesn't have yet isn't reported as a missing warning.
    const translated = Object.values(await contentIn[language]!())
      .flat()
      .map(({ id }) => id);
    const own = await readAllAdvice(language);
    // The sign has to be named in the text with the same id; a warning in another text doesn't
    // count.
    const isWarned = (id: string, sign: SignId) =>
      own.some((advice) => advice.id === id && advice.signs.includes(sign));

    // If an English text names two signs and its translation only one of them, this gives one
    // line, for the other sign.
    const missing = (await readAllAdvice('en'))
      .filter(({ id }) => translated.includes(id))
      .flatMap(({ id, text, signs: named }) =>
        named
          .filter((sign) => !isWarned(id, sign))
          .map(
            (sign) =>
              `${id} doesn't warn whoever ${sign} (${text}), or ${language}/signs.ts lacks the words`,
          ),
      );

    expect(missing).toEqual([]);
  },
);
