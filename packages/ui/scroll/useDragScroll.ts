import type { RefObject } from 'react';
import type { FlatList, ScrollView } from 'react-native';

/** Lets the mouse drag what a finger would swipe sideways. Phones can do it by themselves. */
export function useDragScroll(
  _scroller: RefObject<ScrollView | FlatList | null>,
  _isOn: boolean,
): void {}
