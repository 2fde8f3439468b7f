import { Dimensions } from 'react-native';
import type { Size } from './types';

/** The room that the app has, read once: sizes of styles are worked out from it. */
export const windowSize: Readonly<Size> = (({ width, height }) => ({ width, height }))(
  Dimensions.get('window'),
);

/** A phone is held upright. */
export const onWindowSize = (_listener: () => void) => () => undefined;
