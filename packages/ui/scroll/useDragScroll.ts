import type { RefObject } from 'react';
import type { FlatList, ScrollView } from 'react-native';

/** Lets the user scroll sideways by dragging with the mouse. Phones need nothing for it. */
export function useDragScroll(
  _scroller: RefObject<ScrollView | FlatList | null>,
  _isOn: boolean,
): void {}
