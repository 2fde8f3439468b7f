import { secureStorage } from '@mavlin/device';
import { getAppId } from 'mavlin.application';
import { ext } from '../ext';
import type { Session } from '../state';

const getStorageKey = (): string => `app-${getAppId()}:${ext('session')}`;

/** Who can't be kept signed in has to sign in again some day; nothing else depends on it. */
export const saveSession = (session: Session): Promise<void> =>
  secureStorage.setItem(getStorageKey(), JSON.stringify(session)).catch((error: unknown) => {
    console.warn('The session could not be saved.', error);
  });

export const clearSession = (): Promise<void> => secureStorage.removeItem(getStorageKey());

/**
 * A browser may show the app in several pages: `listener` hears when another one signs in or out.
 */
export const onSessionChange = (listener: () => void): void => {
  secureStorage.onWriteElsewhere?.((key) => {
    if (key === getStorageKey()) listener();
  });
};

/** Who was signed in when the app was last open. What can't be read counts as nobody. */
export async function getSession(): Promise<Session | undefined> {
  const text = await secureStorage.getItem(getStorageKey());
  if (!text) return undefined;
  try {
    const session = JSON.parse(text) as Partial<Session> | null;
    if (session?.access_token) return session as Session;
  } catch {
    /* It is no JSON. */
  }

  console.warn('The stored session is damaged: nobody is signed in.');
  await clearSession();

  return undefined;
}
