import type { InitialState } from '@react-navigation/native';

/** On phones React Native's Fast Refresh is in charge. */
export const placeBefore: InitialState | undefined = undefined;
