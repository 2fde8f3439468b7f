import { createStore, del, get, keys, promisifyRequest } from 'idb-keyval';
import type { DeviceStorage } from './types';

/** IndexedDB, since the browser's plain storage ends at five million characters: one long list of articles fills it. */
const entries = createStore('keyval-store', 'keyval');

export const storage: DeviceStorage = {
  getItem: async (key) => (await get<string>(key, entries)) ?? null,
  setItem: (key, value) => entries('readwrite', (store) => {
    store.put(value, key);
    // Without it the browser waits for the page to agree, and drops what a page writes while it is being left.
    store.transaction.commit();
    return promisifyRequest(store.transaction);
  }),
  removeItem: (key) => del(key, entries),
  getAllKeys: () => keys<string>(entries),
};
