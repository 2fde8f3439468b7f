import { useRef, type RefObject } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

/**
 * Tells a list where it stands when its screen is uncovered. A covered one has no size, and when it
 * was still scrolling, React Native Web takes it for one at its top. The browser puts it back to
 * its place without a word: no rows would be rendered there.
 */
export function useKeptPlace(list: RefObject<FlatList | null>) {
  const wasCovered = useRef(false);

  return ({ nativeEvent }: LayoutChangeEvent): void => {
    const isCovered = !nativeEvent.layout.height;

    if (wasCovered.current && !isCovered) {
      const element = list.current?.getScrollableNode() as HTMLElement | undefined;
      element?.dispatchEvent(new Event('scroll'));
    }

    wasCovered.current = isCovered;
  };
}
