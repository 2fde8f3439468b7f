import { storage } from './storage';
import type { SecretStorage } from './types';

/**
 * A browser has no place that the page can read and others can't: its own storage is closed to
 * other sites.
 */
export const secureStorage: SecretStorage = storage;
