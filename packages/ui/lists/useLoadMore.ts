import { useCallback, useContext, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import { NavigationContext } from '@react-navigation/native';

// By then the rows near the part that is seen have been rendered and measured.
const MEASURED_MS = 200;

interface Options {
  /** How many items are there. */
  count: number;
  loading: boolean;
  horizontal: boolean;
  /** So many lengths of the part that is seen before its end a list asks for more. */
  threshold?: number;
  onLoadMore?: () => void;
}

/**
 * Asks for the next page while the list's end is near, nothing is on its way and this page has not
 * been asked for yet. Whatever may change the answer asks the question again. (React Native's own
 * `onEndReached` stays silent when the list's length is the same as before, or when rows are still
 * being rendered.)
 */
export function useLoadMore({ count, loading, horizontal, threshold = 1, onLoadMore }: Options) {
  const screen = useContext(NavigationContext);
  const offset = useRef(0);
  const seenLength = useRef(0);
  const contentLength = useRef(0);
  /** One that failed is not asked for without end, but when the user does something. */
  const nextPage = useRef<'open' | 'asked for' | 'failed'>('open');

  const lengthOf = ({ width, height }: { width: number; height: number }) =>
    horizontal ? width : height;

  const loadNearEnd = () => {
    const lengthLeft = contentLength.current - seenLength.current - offset.current;
    const isNearEnd = seenLength.current > 0 && lengthLeft <= threshold * seenLength.current;
    if (!isNearEnd || !count || loading || nextPage.current !== 'open') return;
    nextPage.current = 'asked for';
    onLoadMore?.();
  };

  const latest = useRef(loadNearEnd);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    latest.current = loadNearEnd;
  });

  useEffect(() => () => clearTimeout(timer.current), []);

  const checkSoon = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), MEASURED_MS);
  }, []);

  const tryAgain = useCallback(() => {
    nextPage.current = 'open';
    checkSoon();
  }, [checkSoon]);

  useEffect(() => screen?.addListener('focus', tryAgain), [screen, tryAgain]);

  useEffect(() => {
    if (loading) return;
    // If it has come, the number of items says so below.
    if (nextPage.current === 'asked for') nextPage.current = 'failed';
    checkSoon();
  }, [checkSoon, loading]);

  useEffect(tryAgain, [count, tryAgain]);

  const scrolled = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const newOffset = horizontal ? contentOffset.x : contentOffset.y;
    const isOnwards = newOffset > offset.current;
    offset.current = newOffset;
    seenLength.current = lengthOf(layoutMeasurement);
    contentLength.current = lengthOf(contentSize);
    if (isOnwards && nextPage.current === 'failed') nextPage.current = 'open';
    loadNearEnd();
  };

  const measured = {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      seenLength.current = lengthOf(nativeEvent.layout);
      checkSoon();
    },
    onContentSizeChange: (width: number, height: number) => {
      contentLength.current = lengthOf({ width, height });
      checkSoon();
    },
  };

  return { tryAgain, scrolled, measured };
}
