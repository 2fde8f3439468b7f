import type { RefObject } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

/** Tells a list where it stands when its screen is uncovered. On phones it knows. */
export const useKeptPlace =
  (_list: RefObject<FlatList | null>) =>
  (_event: LayoutChangeEvent): void => {};
