import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { storage } from './storage';
import type { SecretStorage } from './types';

// The device's key store takes few characters in its keys.
const allowed = (key: string) => key.replace(/[^\w.-]/g, '_');

/**
 * Stands in the ordinary storage for each secret. An iPhone's key store outlives the app, and who
 * installs it again may be somebody else.
 */
const KEPT = 'kept in the key store';

/**
 * The phone's own key store. What an older version of the app kept in clear text moves there when
 * it is read.
 */
export const secureStorage: SecretStorage = {
  async getItem(key) {
    const found = await storage.getItem(key);
    if (found === KEPT) return getItemAsync(allowed(key));
    if (found !== null) await secureStorage.setItem(key, found).catch(console.warn);
    return found;
  },
  async setItem(key, value) {
    // A silent message may start the app while the phone is locked. It must not take its user for
    // signed out then, and still do so later.
    await setItemAsync(allowed(key), value, { keychainAccessible: AFTER_FIRST_UNLOCK });
    await storage.setItem(key, KEPT);
  },
  async removeItem(key) {
    await Promise.all([deleteItemAsync(allowed(key)), storage.removeItem(key)]);
  },
};
