import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isRecord } from '@mavlin/values';
import { getResponse } from 'msw';
import { forgetAll } from '../memory';
import { handlers } from '.';

const page = readFileSync(join(__dirname, '../../docs/services.md'), 'utf8');

/** Each request in docs/services.md, with the response below it. */
const examples = [...page.matchAll(/```http\n(.*?)\n```\n\n```json\n(.*?)\n```/gs)].map(
  ([, request = '', response = '']) => ({ title: request.split('\n')[0], request, response }),
);

/** Reads a request as HTTP writes it: the URL, headers, and a body after an empty line. */
function read(text: string): Request {
  const [head = '', body] = text.split(/\n\n(.*)/s);
  const [first = '', ...headers] = head.split('\n');
  const [method, url = ''] = first.split(' ');

  return new Request(url, {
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
 * The body as far as the page shows it: some items of a list, some fields of an item, a long text
 * as far as "…". Times and random ids, which change, are taken from the page.
 */
function shorten(body: unknown, shown: unknown): unknown {
  if (isTime(body) && isTime(shown)) return shown;
  if (isRandomId(body) && isRandomId(shown)) return shown;

  // An article may be rewritten without a change of the page.
  const isLongText = typeof body === 'string' && body.length >= String(shown).length;
  if (isLongText && String(shown).endsWith('…')) return shown;

  if (Array.isArray(body) && Array.isArray(shown)) {
    if (!shown.length) return body;
    return shown.map((one, index) =>
      shorten(body.find((item) => isSameItem(item, one)) ?? body[index], one),
    );
  }

  if (!isRecord(body) || !isRecord(shown)) return body;
  return Object.fromEntries(
    Object.keys(shown)
      .filter((name) => name in body)
      .map((name) => [name, shorten(body[name], shown[name])]),
  );
}

beforeAll(forgetAll);

test('the page for owners has examples', () => {
  expect(examples.length).toBeGreaterThan(10);
});

test.each(examples)(
  '$title gets the response in docs/services.md',
  async ({ request, response }) => {
    const shown: unknown = JSON.parse(response);
    const actual = await getResponse(handlers, read(request));
    expect(shorten(await actual!.json(), shown)).toEqual(shown);
  },
);
