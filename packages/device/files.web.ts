import { randomId } from './randomId';
import type { FileStore } from './types';

const SCHEME = 'file:///';
const open = () => caches.open('files');
const keyOf = (name: string) => `/files/${name}`;

/** Saves files in the browser's cache storage. */
export const files: FileStore = {
  async download(url, extension) {
    const response = await fetch(url);
    if (!response.ok) throw new Error(`${response.status}: ${url}`);

    const name = `${randomId()}.${extension}`;
    await (await open()).put(keyOf(name), response);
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

/** Returns a URL that the browser can play. Only that of a saved file has to be replaced. */
export async function playable(url: string): Promise<string> {
  if (!url.startsWith(SCHEME)) return url;

  const file = await (await open()).match(keyOf(url.slice(SCHEME.length)));
  return file ? URL.createObjectURL(await file.blob()) : url;
}
