import type { DeviceStorage } from '@mavlin/device';
import { fittingPart } from './fittingPart';
import type { Slices } from './restoreAction';
import { restorable, unsavedSlices } from './sliceOptions';

export const SAVED_SLICE_PREFIX = 'reduxPersist:';

export interface SavedSlices {
  slices: Slices;
  /** The names of those that may lie on the device, but can't be read now. */
  unread: readonly string[];
}

/** A saved slice, as far as it has the form of today's. */
export function readSlice(name: string, text: string, today: unknown): unknown {
  const saved = fittingPart(restorable(name, JSON.parse(text)), today);
  if (saved === undefined) throw new Error('It has another form today.');
  return saved;
}

export const tellUnusable = (name: string, error: unknown): void => {
  console.warn(`${name}: its saved state can't be used; it starts anew.`, error);
};

/** What the device holds of today's slices. */
export async function readSlices(device: DeviceStorage, today: Slices): Promise<SavedSlices> {
  const slices: Record<string, unknown> = {};
  const unread: string[] = [];
  let reason: unknown;

  await Promise.all(
    Object.entries(today).map(async ([name, slice]) => {
      if (unsavedSlices.has(name)) return;
      const key = SAVED_SLICE_PREFIX + name;

      const text = await device.getItem(key).catch((error: unknown) => {
        unread.push(name);
        reason = error;
      });

      if (!text) return;
      try {
        slices[name] = readSlice(name, text, slice);
      } catch (error) {
        tellUnusable(name, error);
      }
    }),
  );

  // What an older app may have left. It keeps no start waiting.
  for (const name of unsavedSlices) {
    device.removeItem(SAVED_SLICE_PREFIX + name).catch((error: unknown) => {
      console.warn(`${name}: its saved state could not be removed.`, error);
    });
  }

  if (unread.length) console.warn(`The device could not be read for ${unread.join(', ')}.`, reason);

  return { slices, unread };
}
