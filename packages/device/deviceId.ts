import { randomId } from './randomId';
import { secureStorage } from './secureStorage';

const KEY = 'device-id';
let id: Promise<string> | undefined;

async function readOrMake(): Promise<string> {
  const known = await secureStorage.getItem(KEY);
  if (known) return known;
  const made = randomId();
  await secureStorage.setItem(KEY, made);
  return made;
}

/** Names this installation of the app. It says nothing of the phone or of who holds it. */
export const getDeviceId = (): Promise<string> => (id ??= readOrMake());
