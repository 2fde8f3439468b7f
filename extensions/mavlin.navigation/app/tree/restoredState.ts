import type { InitialState } from '@react-navigation/native';

/** On phones there is nothing to restore: React Native's Fast Refresh keeps the app running. */
export const restoredState: InitialState | undefined = undefined;
