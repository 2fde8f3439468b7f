import { isRecord } from '@mavlin/vorsa-io';

/** `there` with what has changed from `before` to `now`, part by part. */
export function layOver(there: unknown, before: unknown, now: unknown): unknown {
  if (now === before) return there;
  if (!isRecord(there) || !isRecord(now)) return now;
  const all: Record<string, unknown> = { ...there };
  // Both sides may have made it since.
  const old = isRecord(before) ? before : {};
  for (const part of Object.keys({ ...old, ...now })) {
    if (part in now) all[part] = layOver(there[part], old[part], now[part]);
    else delete all[part];
  }

  return all;
}
