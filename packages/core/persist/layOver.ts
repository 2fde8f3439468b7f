import { hasStatus, isRecord } from '@mavlin/vorsa-io';

/**
 * `mine` with what has changed from `before` to `there`, part by part. A list that a service has
 * given stays as it is: each page loads its own.
 */
export function layOver(mine: unknown, before: unknown, there: unknown): unknown {
  if (there === before || hasStatus(mine as object | undefined)) return mine;
  if (!isRecord(mine) || !isRecord(there)) return there;
  const all: Record<string, unknown> = { ...mine };
  const old = isRecord(before) ? before : {};
  for (const [part, value] of Object.entries(there)) {
    all[part] = Object.hasOwn(mine, part) ? layOver(mine[part], old[part], value) : value;
  }

  for (const part of Object.keys(old)) {
    if (!Object.hasOwn(there, part) && !hasStatus(all[part] as object | undefined)) {
      delete all[part];
    }
  }

  return all;
}
