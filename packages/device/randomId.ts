import { randomUUID } from 'expo-crypto';

/** A random UUID, which nobody can guess. */
export const randomId: () => string = randomUUID;
