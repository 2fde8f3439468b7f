import { File, Paths } from 'expo-file-system';
import { randomId } from './randomId';
import type { FileStore } from './types';

const fileOf = (name: string) => new File(Paths.document, name);

/** The app's own folder: nobody else reads it, so no permission is needed. */
export const files: FileStore = {
  async download(address, extension) {
    // The app may be closed half-way. What had come by then lies where the phone clears up itself.
    const name = `${randomId()}.${extension}`;
    const part = new File(Paths.cache, name);
    try {
      await File.downloadFileAsync(address, part);
      await part.move(fileOf(name));
    } catch (error) {
      // Android leaves what had come by then.
      if (part.exists) part.delete();
      throw error;
    }

    return name;
  },
  async remove(name) {
    const file = fileOf(name);
    if (file.exists) file.delete();
  },
  addressOf: (name) => fileOf(name).uri,
};
