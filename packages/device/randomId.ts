import { randomUUID } from 'expo-crypto';

/** Nobody can guess it. */
export const randomId: () => string = randomUUID;
