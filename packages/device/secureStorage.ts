import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { storage } from './storage';
import type { SecretStorage } from './types';

// The key store allows only these characters in its keys.
const toKeyStoreKey = (key: string) => key.replace(/[^\w.-]/g, '_');

/**
 * The entry in the ordinary storage for each secret in the key store. An iPhone's key store is not
 * cleared when the app is removed, and the next user of the phone must not get the secrets. Without
 * this entry they are ignored.
 */
const STORED = 'kept in the key store';

/**
 * The phone's key store. A secret that an older version of the app has saved in clear text is moved
 * there when it is read.
 */
export const secureStorage: SecretStorage = {
  async getItem(key) {
    const found = await storage.getItem(key);
    if (found === STORED) return getItemAsync(toKeyStoreKey(key));
    if (found !== null) await secureStorage.setItem(key, found).catch(console.warn);
    return found;
  },
  async setItem(key, value) {
    // A silent message may start the app while the phone is locked. It must be able to read the
    // token then, or the user would count as signed out.
    await setItemAsync(toKeyStoreKey(key), value, { keychainAccessible: AFTER_FIRST_UNLOCK });
    await storage.setItem(key, STORED);
  },
  async removeItem(key) {
    await Promise.all([deleteItemAsync(toKeyStoreKey(key)), storage.removeItem(key)]);
  },
};
