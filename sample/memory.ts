import { clear, createStore, get, keys, update, type UseStore } from 'idb-keyval';

async function openDisk(): Promise<UseStore | null> {
  if (globalThis.indexedDB === undefined) return null;
  const store = createStore('nuvelle-sample', 'services');
  try {
    await keys(store);
    return store;
  } catch {
    return null;
  }
}

const disk = openDisk();
/** For unit tests, and for who lets no page keep anything. */
const process = new Map<string, unknown>();

/** What a service remembers, also over a reload of the page. */
export function memory<T>(name: string, initial: T) {
  return {
    async read(): Promise<T> {
      const store = await disk;
      return (store ? await get<T>(name, store) : (process.get(name) as T | undefined)) ?? initial;
    },
    async change(how: (now: T) => T): Promise<void> {
      const store = await disk;
      if (store) await update<T>(name, (now) => how(now ?? initial), store);
      else process.set(name, how((process.get(name) as T | undefined) ?? initial));
    },
  };
}

export async function forgetAll(): Promise<void> {
  const store = await disk;
  process.clear();
  if (store) await clear(store);
}
