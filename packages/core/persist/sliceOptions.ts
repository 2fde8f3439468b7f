import { isRecord } from '@mavlin/values';
import type { AppState } from '../state';

// By default a slice is saved whole and restored as it was. With these functions an extension
// chooses otherwise for its own slice.

type Saved = Readonly<Record<string, unknown>>;

export const excludedSlices = new Set<string>();
const savedParts = new Map<string, (slice: never) => unknown>();
const migrations = new Map<string, (saved: Saved) => Saved>();
const remoteUpdateActions = new Map<string, (remote: never) => unknown>();

/** For slices that hold secrets, or whose extension saves them by itself. */
export const keepSliceUnsaved = (name: string): void => {
  excludedSlices.add(name);
};

/** For a slice that is mostly rebuilt at each start: only what `part` returns is saved. */
export const saveOnly = <Name extends keyof AppState>(
  name: Name,
  part: (slice: AppState[Name]) => Partial<AppState[Name]>,
): void => {
  savedParts.set(name, part);
};

export const partToSave = (name: string, slice: unknown): unknown =>
  savedParts.get(name)?.(slice as never) ?? slice;

/**
 * For a slice that can't be restored just as it was saved: an older version of the app gave it
 * another form, or a part of it is no longer true after a restart.
 */
export const migrateSaved = <Name extends keyof AppState>(
  name: Name,
  change: (saved: Saved) => Saved,
): void => {
  migrations.set(name, change);
};

export const restorable = (name: string, saved: unknown): unknown =>
  isRecord(saved) ? (migrations.get(name)?.(saved) ?? saved) : saved;

/**
 * For a slice whose change has effects outside the state, as a new language loads its texts. When
 * another page of the app has written the slice, the action that `follow` returns is dispatched in
 * place of a merge.
 */
export const onRemoteUpdate = <Name extends keyof AppState>(
  name: Name,
  follow: (remote: AppState[Name]) => unknown,
): void => {
  remoteUpdateActions.set(name, follow);
};

/** The slice's own action for a remote update; undefined for a slice that is simply merged. */
export const remoteUpdateAction = (name: string, remote: unknown): unknown =>
  remoteUpdateActions.get(name)?.(remote as never);
