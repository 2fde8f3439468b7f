import { File, Paths } from 'expo-file-system';
import { randomId } from './randomId';
import type { FileStore } from './types';

const fileOf = (name: string) => new File(Paths.document, name);

/** The app's own folder: nobody else reads it, so no permission is needed. */
export const files: FileStore = {
  async download(address, extension) {
    const name = `${randomId()}.${extension}`;
    try {
      await File.downloadFileAsync(address, fileOf(name));
      return name;
    } catch (error) {
      // Android leaves what had come by then.
      await files.remove(name);
      throw error;
    }
  },
  async remove(name) {
    const file = fileOf(name);
    if (file.exists) file.delete();
  },
  addressOf: (name) => fileOf(name).uri,
};
