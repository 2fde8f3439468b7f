import { useRef, type RefObject } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

/**
 * Returns an `onLayout` handler that tells a list its scroll offset when its screen is seen again.
 *
 * A covered list has no size. If it was still scrolling when it was covered, React Native Web
 * assumes an offset of 0. The browser later restores the real offset without a scroll event, and
 * the list would render no rows there.
 */
export function useRestoredOffset(list: RefObject<FlatList | null>) {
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
