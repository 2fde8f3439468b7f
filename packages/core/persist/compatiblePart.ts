import { isRecord } from '@mavlin/values';

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value);
const isEmpty = (value: unknown): boolean => value === undefined || value === null;

/**
 * Whether a saved value can replace the current one. A value that is empty now says nothing about
 * its type, so anything can replace it. One that is set now must not become empty.
 */
const isCompatible = (saved: unknown, current: unknown): boolean =>
  isEmpty(current) || (!isEmpty(saved) && kindOf(saved) === kindOf(current));

/**
 * The part of a saved slice whose types are still those of the current one: the whole slice, some
 * of its fields, or undefined. An older version of the app may have saved it in another form.
 */
export function compatiblePart(saved: unknown, current: unknown): unknown {
  if (!isCompatible(saved, current)) return undefined;
  if (!isRecord(saved) || !isRecord(current)) return saved;

  return Object.fromEntries(
    Object.entries(saved).filter(([name, value]) => isCompatible(value, current[name])),
  );
}
