import type { KeyValueStore } from './KeyValueStore';
import { sliceFits } from './kind';
import type { Slices } from './restoreAction';
import { unsavedSlices } from './unsavedSlices';

export const SAVED_SLICE_PREFIX = 'reduxPersist:';

/** What the device holds of the slices. One that can't be read, or has another shape today, is left out; the others come back. */
export async function readSlices(device: KeyValueStore, today: Slices): Promise<Slices> {
  const slices: Record<string, unknown> = {};
  const read = async (key: string): Promise<void> => {
    const name = key.slice(SAVED_SLICE_PREFIX.length);
    try {
      if (unsavedSlices.has(name)) return await device.removeItem(key);
      if (!(name in today)) return;
      const saved: unknown = JSON.parse((await device.getItem(key)) ?? 'null');
      if (!sliceFits(saved, today[name])) throw new Error('It has another shape today.');
      slices[name] = saved;
    } catch (error) {
      console.warn(`${name}: its saved state can't be used; it starts anew.`, error);
    }
  };
  try {
    const keys = await device.getAllKeys();
    await Promise.all(keys.filter((key) => key.startsWith(SAVED_SLICE_PREFIX)).map(read));
  } catch (error) {
    console.warn('The saved state could not be read; the app starts anew.', error);
  }
  return slices;
}
