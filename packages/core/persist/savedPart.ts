import type { AppState } from '../state';

const parts = new Map<string, (slice: never) => unknown>();

/** For a slice that is mostly made anew at each start: only what `part` gives of it is saved. */
export const saveOnly = <Name extends keyof AppState>(
  name: Name,
  part: (slice: AppState[Name]) => Partial<AppState[Name]>,
): void => {
  parts.set(name, part);
};

export const savedPart = (name: string, slice: unknown): unknown =>
  parts.get(name)?.(slice as never) ?? slice;
