import { isRecord } from '@mavlin/vorsa-io';
import type { AppState } from '../state';

type Saved = Readonly<Record<string, unknown>>;
const changes = new Map<string, (saved: Saved) => Saved>();

/**
 * For a slice that can't come back just as it was saved: an older version gave it another form, or
 * a part of it has ended with the app.
 */
export const restoreAs = <Name extends keyof AppState>(
  name: Name,
  change: (saved: Saved) => Saved,
): void => {
  changes.set(name, change);
};

export const restorable = (name: string, saved: unknown): unknown =>
  isRecord(saved) ? (changes.get(name)?.(saved) ?? saved) : saved;
