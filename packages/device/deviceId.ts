import { randomId } from './randomId';
import { secureStorage } from './secureStorage';

const KEY = 'device-id';
let id: Promise<string> | undefined;

async function readOrMake(): Promise<string> {
  const known = await secureStorage.getItem(KEY).catch(() => null);
  if (known) return known;
  const made = randomId();
  // Where nothing can be kept it lasts as long as the app runs.
  await secureStorage.setItem(KEY, made).catch(console.warn);
  return made;
}

/** Names this installation of the app. It says nothing of the phone or of who holds it. */
export const getDeviceId = (): Promise<string> => (id ??= readOrMake());
