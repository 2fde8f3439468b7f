import { File } from 'expo-file-system';

const read = (uri: string) =>
  /^https?:/i.test(uri)
    ? fetch(uri).then(async (response) => new Uint8Array(await response.arrayBuffer()))
    : new File(uri).bytes();

/**
 * A file of the phone or the web, to be sent in a `FormData`. It is no real Blob, but the object
 * that the phone's `fetch` expects.
 */
export const formFile = (uri: string, name: string, type: string): Promise<Blob> =>
  Promise.resolve({ name, type, bytes: () => read(uri) } as unknown as Blob);
