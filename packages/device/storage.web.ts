import { del, get, keys, set } from 'idb-keyval';
import type { DeviceStorage } from './types';

/** IndexedDB, since the browser's plain storage ends at five million characters: one long list of articles fills it. */
export const storage: DeviceStorage = {
  getItem: async (key) => (await get<string>(key)) ?? null,
  setItem: (key, value) => set(key, value),
  removeItem: (key) => del(key),
  getAllKeys: () => keys<string>(),
};
