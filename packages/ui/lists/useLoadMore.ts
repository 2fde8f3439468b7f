import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';

interface Pages {
  count: number;
  loading: boolean;
  horizontal: boolean;
  onLoadMore: (() => void) | undefined;
}

// By then the rows of a new page have been measured.
const MEASURED_MS = 200;
// Sizes are rounded.
const NOTHING_LEFT = 2;

/**
 * Asks for more once for each page. The toolkit tells of the list's end again whenever its length
 * changes, as by the sign that a page is on its way: without this memory a page that fails would be
 * asked for without end. It is tried again when the user scrolls on.
 */
export function useLoadMore({ count, loading, horizontal, onLoadMore }: Pages) {
  const askedAt = useRef(-1);
  const isAnswered = useRef(false);
  const lastOffset = useRef(0);
  const viewLength = useRef(0);
  const contentLength = useRef(0);

  useEffect(
    () =>
      loading
        ? () => {
            isAnswered.current = true;
          }
        : undefined,
    [loading],
  );

  const ask = () => {
    if (loading || !count || askedAt.current === count) return;
    askedAt.current = count;
    isAnswered.current = false;
    onLoadMore?.();
  };

  // A page that leaves room on the screen doesn't change the list's length, so the toolkit says
  // nothing, and nobody can scroll on.
  const fillRoom = useEffectEvent(() => {
    const left = contentLength.current - viewLength.current - lastOffset.current;
    if (viewLength.current > 0 && left < NOTHING_LEFT) ask();
  });

  useEffect(() => {
    if (loading || !count) return;
    const timer = setTimeout(() => fillRoom(), MEASURED_MS);

    return () => {
      clearTimeout(timer);
    };
  }, [count, loading]);

  const scrolled = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const offset = contentOffset.x + contentOffset.y;
    const isOnwards = offset > lastOffset.current;
    lastOffset.current = offset;
    const left =
      contentSize.width +
      contentSize.height -
      layoutMeasurement.width -
      layoutMeasurement.height -
      offset;
    if (!isOnwards || !isAnswered.current || left > layoutMeasurement.height) return;
    askedAt.current = -1;
    ask();
  };

  const measured = {
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      viewLength.current = horizontal ? layout.width : layout.height;
    },
    onContentSizeChange: (width: number, height: number) => {
      contentLength.current = horizontal ? width : height;
    },
  };

  return { endReached: ask, scrolled, measured };
}
