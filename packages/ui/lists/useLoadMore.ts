import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';

// By then the rows of a new page have been measured.
const MEASURED_MS = 200;
// Sizes are rounded.
const NOTHING_LEFT = 2;

/**
 * Serves lists of both directions: across its own, a list and its content are equally long, so that
 * only the difference along it remains.
 */
const lengthOf = ({ width, height }: { width: number; height: number }): number => width + height;

/**
 * Asks for more once for each page. The toolkit tells of the list's end again whenever its length
 * changes, as by the sign that a page is on its way: without this memory a page that fails would be
 * asked for without end. It is tried again when the user scrolls on.
 */
export function useLoadMore(count: number, loading: boolean, onLoadMore: (() => void) | undefined) {
  const askedAt = useRef(-1);
  const isAnswered = useRef(false);
  const offset = useRef(0);
  const viewLength = useRef(0);
  const contentLength = useRef(0);
  const getLengthLeft = () => contentLength.current - viewLength.current - offset.current;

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
    if (viewLength.current > 0 && getLengthLeft() < NOTHING_LEFT) ask();
  });

  useEffect(() => {
    if (loading || !count) return;
    const timer = setTimeout(() => fillRoom(), MEASURED_MS);

    return () => {
      clearTimeout(timer);
    };
  }, [count, loading]);

  const scrolled = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const newOffset = contentOffset.x + contentOffset.y;
    const isOnwards = newOffset > offset.current;
    offset.current = newOffset;
    viewLength.current = lengthOf(layoutMeasurement);
    contentLength.current = lengthOf(contentSize);
    const isNearEnd = getLengthLeft() <= layoutMeasurement.height;
    if (!isOnwards || !isNearEnd) return;
    // A page that has failed is tried again.
    if (isAnswered.current) askedAt.current = -1;
    // The toolkit itself says nothing of an end that comes while rows are still being drawn.
    ask();
  };

  const measured = {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      viewLength.current = lengthOf(nativeEvent.layout);
    },
    onContentSizeChange: (width: number, height: number) => {
      contentLength.current = lengthOf({ width, height });
    },
  };

  return { endReached: ask, scrolled, measured };
}
