import type { InitialState } from '@react-navigation/native';

/** On phones the toolkit's own refresh is in charge. */
export const placeBefore: InitialState | undefined = undefined;
