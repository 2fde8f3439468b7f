import { createStore, del, get, getMany, keys, promisifyRequest } from 'idb-keyval';
import type { DeviceStorage } from './types';

/**
 * IndexedDB, since the browser's plain storage ends at five million characters: one long list of
 * articles fills it.
 */
const entries = createStore('keyval-store', 'keyval');
/** Reaches the other pages in which this browser shows the app. */
const otherPages = new BroadcastChannel('storage');

declare global {
  /**
   * All entries as index.html has read them while the scripts were made ready, and the keys written
   * since, here or elsewhere.
   */
  var savedAtStart:
    { entries: Promise<ReadonlyMap<string, string> | undefined>; written: Set<string> } | undefined;
}

const START_MS = 5000;

setTimeout(() => {
  globalThis.savedAtStart = undefined;
}, START_MS);

/**
 * Tells them twice: at first the old text may still be there, and a page that is being left does
 * not come to the second time.
 */
async function tell(key: string, written: Promise<void>): Promise<void> {
  globalThis.savedAtStart?.written.add(key);
  otherPages.postMessage(key);
  await written;
  otherPages.postMessage(key);
}

interface Reading {
  keys: string[];
  values: Promise<(string | undefined)[]>;
}

let next: Reading | undefined;

/**
 * What is asked for in one breath is read at once: the start asks for fifty entries, and each
 * reading of its own has its price.
 */
function readTogether(key: string): Promise<string | undefined> {
  next ??= {
    keys: [],
    values: Promise.resolve().then(() => {
      const { keys: asked } = next!;
      next = undefined;
      return getMany<string>(asked, entries);
    }),
  };

  const { keys: asked, values } = next;
  const place = asked.push(key) - 1;

  // One entry that the browser has lost must not cost the others.
  return values.then(
    (all) => all[place],
    () => get<string>(key, entries),
  );
}

async function read(key: string): Promise<string | undefined> {
  const early = globalThis.savedAtStart;
  const entries = await early?.entries;
  return entries && !early!.written.has(key) ? entries.get(key) : readTogether(key);
}

export const storage: DeviceStorage = {
  getItem: async (key) => (await read(key)) ?? null,
  // Where nothing may be kept, the browser throws at once: who asks is told by the promise.
  setItem: async (key, value) =>
    tell(
      key,
      entries('readwrite', (store) => {
        store.put(value, key);
        // Without it the browser waits for the page to agree, and drops what a page writes while it
        // is being left.
        store.transaction.commit();
        return promisifyRequest(store.transaction);
      }),
    ),
  removeItem: async (key) => tell(key, del(key, entries)),
  getAllKeys: async () => keys<string>(entries),
  onWriteElsewhere: (listener) => {
    otherPages.addEventListener('message', ({ data }) => {
      listener(data as string);
    });
  },
};
