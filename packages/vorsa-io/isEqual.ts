import { isObject } from '@mavlin/values';

/** Compares two values that were parsed from JSON, with everything in them. */
export function isEqual(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (!isObject(a) || !isObject(b)) return false;
  if (Array.isArray(a) !== Array.isArray(b)) return false;

  const keys = Object.keys(a) as (keyof typeof a)[];
  if (keys.length !== Object.keys(b).length) return false;
  for (const key of keys) if (!isEqual(a[key], b[key])) return false;

  return true;
}
