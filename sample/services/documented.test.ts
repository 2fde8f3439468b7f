import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isRecord } from '@mavlin/values';
import { getResponse } from 'msw';
import { forgetAll } from '../memory';
import { handlers } from '.';

const page = readFileSync(join(__dirname, '../../docs/services.md'), 'utf8');

/** Each question in docs/services.md, with the answer that stands below it. */
const examples = [...page.matchAll(/```http\n(.*?)\n```\n\n```json\n(.*?)\n```/gs)].map(
  ([, question = '', answer = '']) => ({ asked: question.split('\n')[0], question, answer }),
);

/** As it is sent: the address, then headers, and a body after an empty line. */
function read(question: string): Request {
  const [head = '', body] = question.split(/\n\n(.*)/s);
  const [first = '', ...headers] = head.split('\n');
  const [method, address = ''] = first.split(' ');

  return new Request(address, {
    method,
    headers: headers.map((line) => line.split(/:\s*(.*)/).slice(0, 2) as [string, string]),
    body: body || undefined,
  });
}

const TIME = /^\d{4}-\d\d-\d\d(T[\d:.]+Z?)?$/;
// Milliseconds, of this century.
const isTime = (value: unknown): boolean =>
  typeof value === 'string' ? TIME.test(value) : typeof value === 'number' && value > 1e12;
// Made anew each time.
const isRandomId = (value: unknown): boolean => /^[\da-f]{8}-[\da-f-]{27}$/.test(String(value));

const isSameItem = (one: { id?: unknown }, other: { id?: unknown }): boolean =>
  one.id !== undefined && one.id === other.id;

/**
 * The answer as far as the page shows it: of a list some items, of an item what counts,
 * of a long text as far as "…". What is another one each day stands as it does there.
 */
function shorten(answer: unknown, shown: unknown): unknown {
  if (isTime(answer) && isTime(shown)) return shown;
  if (isRandomId(answer) && isRandomId(shown)) return shown;

  // Whoever rewrites an article changes nothing for the services.
  const isLongText = typeof answer === 'string' && answer.length >= String(shown).length;
  if (isLongText && String(shown).endsWith('…')) return shown;

  if (Array.isArray(answer) && Array.isArray(shown)) {
    if (!shown.length) return answer;
    return shown.map((one, index) =>
      shorten(answer.find((item) => isSameItem(item, one)) ?? answer[index], one),
    );
  }

  if (!isRecord(answer) || !isRecord(shown)) return answer;
  return Object.fromEntries(
    Object.keys(shown)
      .filter((name) => name in answer)
      .map((name) => [name, shorten(answer[name], shown[name])]),
  );
}

beforeAll(forgetAll);

test('the page for owners has examples', () => {
  expect(examples.length).toBeGreaterThan(10);
});

test.each(examples)('$asked is answered as docs/services.md says', async ({ question, answer }) => {
  const shown: unknown = JSON.parse(answer);
  const response = await getResponse(handlers, read(question));
  expect(shorten(await response!.json(), shown)).toEqual(shown);
});
