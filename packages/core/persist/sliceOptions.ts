import { isRecord } from '@mavlin/values';
import type { AppState } from '../state';

// Most slices are saved whole and come back as they were. An extension says here what is different
// with its own.

type Saved = Readonly<Record<string, unknown>>;

export const unsavedSlices = new Set<string>();
const parts = new Map<string, (slice: never) => unknown>();
const changes = new Map<string, (saved: Saved) => Saved>();
const followers = new Map<string, (there: never) => unknown>();

/** For slices that hold secrets, or whose extension keeps them on the device by itself. */
export const keepSliceUnsaved = (name: string): void => {
  unsavedSlices.add(name);
};

/** For a slice that is mostly made anew at each start: only what `part` gives of it is saved. */
export const saveOnly = <Name extends keyof AppState>(
  name: Name,
  part: (slice: AppState[Name]) => Partial<AppState[Name]>,
): void => {
  parts.set(name, part);
};

export const partToSave = (name: string, slice: unknown): unknown =>
  parts.get(name)?.(slice as never) ?? slice;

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

/**
 * For a slice on which more hangs than the state, as texts do on the language: when another page of
 * the app has written it, the action that `follow` gives brings it about here.
 */
export const followOtherPages = <Name extends keyof AppState>(
  name: Name,
  follow: (there: AppState[Name]) => unknown,
): void => {
  followers.set(name, follow);
};

/** The action, or nothing for a slice that is simply taken over. */
export const followingAction = (name: string, there: unknown): unknown =>
  followers.get(name)?.(there as never);
