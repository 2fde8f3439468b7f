import { Dimensions } from 'react-native';
import type { Size } from './types';

/** The size of the app's window, read once. Styles are calculated from it. */
export const windowSize: Readonly<Size> = (({ width, height }) => ({ width, height }))(
  Dimensions.get('window'),
);

/** Does nothing: the app doesn't rotate, so its size never changes. */
export const onWindowSize = (_listener: () => void) => () => undefined;
