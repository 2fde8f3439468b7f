import type { AsyncStorageStatic } from '@react-native-async-storage/async-storage';
import type { DeviceStorage } from './types';

// Android writes entries of more than 2 MB, but can't read them. A character has up to 3 bytes.
const MAX_LENGTH = 600_000;
/**
 * A chunked text has an entry with this prefix and the number of chunks. No JSON begins like it.
 */
const PREFIX = 'pieces:';
const chunkKey = (key: string, index: number) => `${key}#${index}`;
const isChunk = (key: string) => /#\d+$/.test(key);

const split = (value: string, maxLength: number): string[] => {
  const chunks: string[] = [];
  for (let start = 0, end; start < value.length; start = end) {
    end = start + maxLength;
    // An emoji consists of two characters, which must stay together.
    if (/[\uD800-\uDBFF]/.test(value.charAt(end - 1))) end--;
    chunks.push(value.slice(start, end));
  }

  return chunks;
};

type Entries = Pick<
  AsyncStorageStatic,
  'getItem' | 'setItem' | 'multiGet' | 'multiSet' | 'multiRemove' | 'getAllKeys'
>;

/** A storage for texts of any length. It splits a long text into several entries. */
export const chunkedStorage = (entries: Entries, maxLength = MAX_LENGTH): DeviceStorage => ({
  async getItem(key) {
    const value = await entries.getItem(key);
    if (!value?.startsWith(PREFIX)) return value;

    const count = Number(value.slice(PREFIX.length));
    const keys = Array.from({ length: count }, (_, index) => chunkKey(key, index));
    const chunks = new Map(await entries.multiGet(keys));

    return keys.map((chunk) => chunks.get(chunk) ?? '').join('');
  },
  setItem(key, value) {
    if (value.length <= maxLength) return entries.setItem(key, value);

    const chunks = split(value, maxLength);
    return entries.multiSet([
      [key, PREFIX + chunks.length],
      ...chunks.map((chunk, index): [string, string] => [chunkKey(key, index), chunk]),
    ]);
  },
  async removeItem(key) {
    const all = await entries.getAllKeys();
    await entries.multiRemove(
      all.filter((one) => one === key || (isChunk(one) && one.startsWith(`${key}#`))),
    );
  },
  getAllKeys: async () => (await entries.getAllKeys()).filter((key) => !isChunk(key)),
});
