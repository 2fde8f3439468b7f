import type { RefObject } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

/** Works around a fault of React Native Web. Phones need nothing here. */
export const useRestoredOffset =
  (_list: RefObject<FlatList | null>) =>
  (_event: LayoutChangeEvent): void => {};
