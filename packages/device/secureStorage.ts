import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { storage } from './storage';
import type { SecretStorage } from './types';

// The device's key store takes few characters in its keys.
const allowed = (key: string) => key.replace(/[^\w.-]/g, '_');

/** The phone's own key store. What an older version of the app kept in clear text moves there when it is read. */
export const secureStorage: SecretStorage = {
  async getItem(key) {
    const secret = await getItemAsync(allowed(key));
    if (secret !== null) return secret;
    const clear = await storage.getItem(key);
    if (clear !== null) await secureStorage.setItem(key, clear);
    return clear;
  },
  async setItem(key, value) {
    await setItemAsync(allowed(key), value);
    await storage.removeItem(key);
  },
  async removeItem(key) {
    await Promise.all([deleteItemAsync(allowed(key)), storage.removeItem(key)]);
  },
};
