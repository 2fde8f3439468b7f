import type { AsyncStorageStatic } from '@react-native-async-storage/async-storage';
import type { DeviceStorage } from './types';

// Android reads no entry above 2 MB, though it writes it. A character takes three bytes at most.
const LONGEST = 600_000;
/** Stands in place of a text that lies in pieces, before their number. No JSON begins so. */
const MARK = 'pieces:';
const pieceKey = (key: string, index: number) => `${key}#${index}`;
const isPiece = (key: string) => /#\d+$/.test(key);

const piecesOf = (value: string, longest: number): string[] => {
  const pieces: string[] = [];
  for (let start = 0, end; start < value.length; start = end) {
    end = start + longest;
    // The two halves of an emoji mean nothing by themselves.
    if (/[\uD800-\uDBFF]/.test(value.charAt(end - 1))) end--;
    pieces.push(value.slice(start, end));
  }

  return pieces;
};

type Entries = Pick<
  AsyncStorageStatic,
  'getItem' | 'setItem' | 'multiGet' | 'multiSet' | 'multiRemove' | 'getAllKeys'
>;

/** Keeps texts of any length. */
export const storageInPieces = (entries: Entries, longest = LONGEST): DeviceStorage => ({
  async getItem(key) {
    const value = await entries.getItem(key);
    if (!value?.startsWith(MARK)) return value;
    const keys = Array.from({ length: Number(value.slice(MARK.length)) }, (_, index) =>
      pieceKey(key, index),
    );
    const pieces = new Map(await entries.multiGet(keys));

    return keys.map((piece) => pieces.get(piece) ?? '').join('');
  },
  setItem(key, value) {
    if (value.length <= longest) return entries.setItem(key, value);
    const pieces = piecesOf(value, longest);
    return entries.multiSet([
      [key, MARK + pieces.length],
      ...pieces.map((piece, index): [string, string] => [pieceKey(key, index), piece]),
    ]);
  },
  async removeItem(key) {
    const all = await entries.getAllKeys();
    await entries.multiRemove(
      all.filter((one) => one === key || (isPiece(one) && one.startsWith(`${key}#`))),
    );
  },
  getAllKeys: async () => (await entries.getAllKeys()).filter((key) => !isPiece(key)),
});
