import { createStore, get, getMany, keys, promisifyRequest } from 'idb-keyval';
import type { DeviceStorage } from './types';

/**
 * IndexedDB, since the browser's plain storage ends at five million characters: one long list of
 * articles fills it.
 */
const entries = createStore('keyval-store', 'keyval');
/** Reaches the other pages in which this browser shows the app. */
const otherPages = new BroadcastChannel('storage');

/** Some browsers leave a question without an answer, and the app must start all the same. */
const LONGEST_WAIT_MS = 5000;
let waitMs = LONGEST_WAIT_MS;

function inTime<T>(answer: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      // Who asks next need not wait as long again, until an answer comes after all.
      waitMs = 0;
      reject(new DOMException("The browser's storage does not answer.", 'TimeoutError'));
    }, waitMs);
  });

  const settle = () => {
    clearTimeout(timer);
    waitMs = LONGEST_WAIT_MS;
  };

  answer.then(settle, settle);

  return Promise.race([answer, tooLate]);
}

/**
 * Changes one entry, and tells the other pages as soon as that is on its way: what they read then
 * waits for it. Afterwards a page that is being left would not come to it.
 */
const change = (key: string, work: (store: IDBObjectStore) => void): Promise<void> =>
  entries('readwrite', (store) => {
    work(store);
    // Without it the browser waits for the page to agree, and drops what a page writes while it is
    // being left.
    store.transaction.commit();
    otherPages.postMessage(key);
    return promisifyRequest(store.transaction);
  });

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

export const storage: DeviceStorage = {
  getItem: async (key) => (await inTime(readTogether(key))) ?? null,
  // Where nothing may be kept, the browser throws at once: who asks is told by the promise.
  setItem: async (key, value) =>
    change(key, (store) => {
      store.put(value, key);
    }),
  // Who logs out must hear that it has not worked, also when no answer comes.
  removeItem: async (key) =>
    inTime(
      change(key, (store) => {
        store.delete(key);
      }),
    ),
  getAllKeys: async () => keys<string>(entries),
  onWriteElsewhere: (listener) => {
    otherPages.addEventListener('message', ({ data }) => {
      listener(data as string);
    });
  },
};
