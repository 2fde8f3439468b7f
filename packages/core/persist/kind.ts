import type { Slices } from './restoreAction';

export const isRecord = (value: unknown): value is Slices => typeof value === 'object' && value !== null && !Array.isArray(value);

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value);
const isNothing = (value: unknown): boolean => value === undefined || value === null;

/** Whether a saved value can stand where `now` stands; what is empty says nothing about its kind. */
const fits = (saved: unknown, now: unknown): boolean => isNothing(saved) || isNothing(now) || kindOf(saved) === kindOf(now);

/** Whether a saved slice has the shape of today's: its own kind, and that of each of its parts. */
export const sliceFits = (saved: unknown, now: unknown): boolean =>
  fits(saved, now) && (!isRecord(saved) || !isRecord(now) || Object.keys(now).every((part) => fits(saved[part], now[part])));
