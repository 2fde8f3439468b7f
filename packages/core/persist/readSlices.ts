import type { DeviceStorage } from '@mavlin/device';
import { compatiblePart } from './compatiblePart';
import type { Slices } from './restoreAction';
import { restorable, excludedSlices } from './sliceOptions';

export const SAVED_SLICE_PREFIX = 'reduxPersist:';

export interface SavedSlices {
  slices: Slices;
  /** The names of slices that may be saved, but could not be read now. */
  unread: readonly string[];
}

/** Parses a saved slice. Throws when nothing of it fits the current one. */
export function readSlice(name: string, text: string, current: unknown): unknown {
  const saved = compatiblePart(restorable(name, JSON.parse(text)), current);
  if (saved === undefined) throw new Error('It has another form today.');
  return saved;
}

export const warnOfUnusableSlice = (name: string, error: unknown): void => {
  console.warn(`${name}: its saved state can't be used; it starts anew.`, error);
};

/** Reads what was saved of the slices in `current`. */
export async function readSlices(device: DeviceStorage, current: Slices): Promise<SavedSlices> {
  const slices: Record<string, unknown> = {};
  const unread: string[] = [];
  let reason: unknown;

  await Promise.all(
    Object.entries(current).map(async ([name, slice]) => {
      if (excludedSlices.has(name)) return;
      const key = SAVED_SLICE_PREFIX + name;

      const text = await device.getItem(key).catch((error: unknown) => {
        unread.push(name);
        reason = error;
      });

      if (!text) return;
      try {
        slices[name] = readSlice(name, text, slice);
      } catch (error) {
        warnOfUnusableSlice(name, error);
      }
    }),
  );

  // An older version of the app may have saved them. The start doesn't wait for their removal.
  for (const name of excludedSlices) {
    device.removeItem(SAVED_SLICE_PREFIX + name).catch((error: unknown) => {
      console.warn(`${name}: its saved state could not be removed.`, error);
    });
  }

  if (unread.length) console.warn(`The device could not be read for ${unread.join(', ')}.`, reason);

  return { slices, unread };
}
