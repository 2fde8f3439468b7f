import { Dimensions } from 'react-native';

export interface Size { width: number; height: number }

/** The room that the app has, read once: sizes of styles are worked out from it. */
export const windowSize: Readonly<Size> = (({ width, height }) => ({ width, height }))(Dimensions.get('window'));
