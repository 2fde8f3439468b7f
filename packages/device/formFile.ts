import { File } from 'expo-file-system';

/** A file of the phone as a part of a form that is sent. It has the form that the phone's `fetch` asks for, which is no real Blob. */
export const formFile = (uri: string, name: string, type: string): Promise<Blob> =>
  Promise.resolve({ name, type, bytes: () => new File(uri).bytes() } as unknown as Blob);
