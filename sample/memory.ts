import { clear, createStore, get, keys, update, type UseStore } from 'idb-keyval';

async function openDatabase(): Promise<UseStore | null> {
  if (globalThis.indexedDB === undefined) return null;
  const store = createStore('nuvelle-sample', 'services');
  try {
    await keys(store);
    return store;
  } catch {
    return null;
  }
}

const database = openDatabase();
/** For unit tests, and for browsers that block site data. */
const fallback = new Map<string, unknown>();

/** What a service remembers, also over a reload of the page. */
export function memory<T>(name: string, initial: T) {
  return {
    async read(): Promise<T> {
      const store = await database;
      const value = store ? await get<T>(name, store) : (fallback.get(name) as T | undefined);
      return value ?? initial;
    },
    async change(getNext: (now: T) => T): Promise<void> {
      const store = await database;
      if (store) await update<T>(name, (now) => getNext(now ?? initial), store);
      else fallback.set(name, getNext((fallback.get(name) as T | undefined) ?? initial));
    },
  };
}

export async function forgetAll(): Promise<void> {
  const store = await database;
  fallback.clear();
  if (store) await clear(store);
}
