import { randomId } from './randomId';
import type { FileStore } from './types';

const SCHEME = 'file:///';
const open = () => caches.open('files');
const keyOf = (name: string) => `/files/${name}`;

/** The page's own store. */
export const files: FileStore = {
  async download(address, extension) {
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`${answer.status}: ${address}`);
    const name = `${randomId()}.${extension}`;
    await (await open()).put(keyOf(name), answer);
    return name;
  },
  async takeOver(saved) {
    return (await (await open()).match(keyOf(saved))) && saved;
  },
  async remove(name) {
    await (await open()).delete(keyOf(name));
  },
  urlOf: (name) => SCHEME + name,
};

/** An address that the browser can play. Any other than that of a file stays as it is. */
export async function playable(address: string): Promise<string> {
  if (!address.startsWith(SCHEME)) return address;
  const file = await (await open()).match(keyOf(address.slice(SCHEME.length)));
  return file ? URL.createObjectURL(await file.blob()) : address;
}
