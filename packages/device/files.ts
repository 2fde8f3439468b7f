import { File, Paths } from 'expo-file-system';
import { platform } from './platform';
import { randomId } from './randomId';
import type { FileStore } from './types';

const fileOf = (name: string) => new File(Paths.document, name);

/** Where older versions for Android kept theirs: a folder that all apps share. */
const SHARED_FOLDER = '/storage/emulated/0/Download/';

/** Gives whether there was such a file. */
async function copyShared(saved: string, part: File): Promise<boolean> {
  const shared = new File(`file://${saved.startsWith('/') ? saved : SHARED_FOLDER + saved}`);
  if (!shared.exists) return false;
  await shared.copy(part, { overwrite: true });
  try {
    shared.delete();
  } catch (error) {
    // Android may let the app read what it doesn't let it delete.
    console.warn('A file that has been taken over could not be deleted.', error);
  }

  return true;
}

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
  async takeOver(saved) {
    const name = saved.slice(saved.lastIndexOf('/') + 1);
    const file = fileOf(name);
    if (file.exists) return name;

    // Older versions for iPhones kept theirs right here.
    const part = new File(Paths.cache, name);
    const isHere = platform === 'android' ? await copyShared(saved, part) : part.exists;
    if (!isHere) return undefined;
    await part.move(file);

    return name;
  },
  async remove(name) {
    const file = fileOf(name);
    if (file.exists) file.delete();
  },
  urlOf: (name) => fileOf(name).uri,
};
