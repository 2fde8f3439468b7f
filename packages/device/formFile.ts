import { File } from 'expo-file-system';

const read = (uri: string) =>
  /^https?:/i.test(uri)
    ? fetch(uri).then(async (answer) => new Uint8Array(await answer.arrayBuffer()))
    : new File(uri).bytes();

/**
 * A file of the phone, or of the web, as a part of a form that is sent. It has the form that the
 * phone's `fetch` asks for, which is no real Blob.
 */
export const formFile = (uri: string, name: string, type: string): Promise<Blob> =>
  Promise.resolve({ name, type, bytes: () => read(uri) } as unknown as Blob);
