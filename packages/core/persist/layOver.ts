import { isRecord, ownValue } from '@mavlin/values';
import { hasStatus } from '@mavlin/vorsa-io';

// As it is written: what is undefined isn't there.
const isSame = (a: unknown, b: unknown): boolean =>
  a === b || JSON.stringify(a) === JSON.stringify(b);

/** An article, the sound that was played last: its fields belong together. */
const isThing = (value: object): boolean => 'id' in value;

/**
 * A slice after another page of the app has written it, too: `mine` with what has changed from
 * `before` to `there`.
 *
 * No rule could take it as a whole. From either page it would lose what has just been done in the
 * other, and from the other page also how this one's lists stand, which only it knows. So they are
 * laid over each other name by name, and what has an id is one page's or the other's: a mixture of
 * two articles would be neither.
 */
export function layOver(mine: unknown, before: unknown, there: unknown): unknown {
  if (there === mine || hasStatus(mine as object | undefined)) return mine;
  if (!isRecord(mine) || !isRecord(there) || isThing(mine)) {
    return isSame(there, before) || isSame(there, mine) ? mine : there;
  }

  const all: Record<string, unknown> = {};
  const old = isRecord(before) ? before : {};
  let hasNews = false;
  for (const name of new Set([...Object.keys(mine), ...Object.keys(there)])) {
    const own = ownValue(mine, name);
    const value = layOver(own, ownValue(old, name), ownValue(there, name));
    if (value !== undefined) all[name] = value;
    hasNews ||= value !== own;
  }

  // Screens re-render what has become another object.
  return hasNews ? all : mine;
}
