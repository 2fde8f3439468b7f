import { storage } from './storage';
import type { SecretStorage } from './types';

/** A browser has no key store. Its ordinary storage is at least closed to other sites. */
export const secureStorage: SecretStorage = storage;
