import { randomId } from './randomId';
import { secureStorage } from './secureStorage';

const KEY = 'device-id';
let id: Promise<string> | undefined;

async function readOrCreate(): Promise<string> {
  const saved = await secureStorage.getItem(KEY).catch(() => null);
  if (saved) return saved;

  const created = randomId();
  // If it can't be saved, there will be another one after a restart.
  await secureStorage.setItem(KEY, created).catch(console.warn);
  return created;
}

/** A random id of this installation of the app. It reveals nothing about the phone or its user. */
export const getDeviceId = (): Promise<string> => (id ??= readOrCreate());
