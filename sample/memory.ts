import { clear, createStore, get, update } from 'idb-keyval';

// Outside a browser (in unit tests) it lasts as long as the process.
const disk = globalThis.indexedDB === undefined ? null : createStore('nuvelle-sample', 'services');
const process = new Map<string, unknown>();

/** What a service remembers, also over a reload of the page. */
export function memory<T>(name: string, initial: T) {
  return {
    read: async (): Promise<T> =>
      (disk ? await get<T>(name, disk) : (process.get(name) as T | undefined)) ?? initial,
    async change(how: (now: T) => T): Promise<void> {
      if (disk) await update<T>(name, (now) => how(now ?? initial), disk);
      else process.set(name, how((process.get(name) as T | undefined) ?? initial));
    },
  };
}

export async function forgetAll(): Promise<void> {
  process.clear();
  if (disk) await clear(disk);
}
