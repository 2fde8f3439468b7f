import { isRecord } from '@mavlin/values';

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value);
const isNothing = (value: unknown): boolean => value === undefined || value === null;

/**
 * Whether a saved value can stand where `now` stands. What is empty today says nothing about its
 * kind; what is never empty must not become so.
 */
const fits = (saved: unknown, now: unknown): boolean =>
  isNothing(now) || (!isNothing(saved) && kindOf(saved) === kindOf(now));

/**
 * What of a saved slice still has the form of today's: all of it, some of its parts, or nothing.
 */
export function fittingPart(saved: unknown, now: unknown): unknown {
  if (!fits(saved, now)) return undefined;
  return isRecord(saved) && isRecord(now)
    ? Object.fromEntries(Object.entries(saved).filter(([part, value]) => fits(value, now[part])))
    : saved;
}
