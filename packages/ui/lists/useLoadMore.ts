import { useCallback, useContext, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import { NavigationContext } from '@react-navigation/native';

/** After this time the rows near the visible part have been rendered and measured. */
const MEASURED_MS = 200;

interface Options {
  /** The number of items. */
  count: number;
  loading: boolean;
  horizontal: boolean;
  /** How far from its end the list loads more, in multiples of its visible length. */
  threshold?: number;
  onLoadMore?: () => void;
}

/**
 * Calls `onLoadMore` when the user is near the end of the list, unless something is being loaded or
 * this page was requested before. It checks this after every scroll, layout and load.
 *
 * React Native's own `onEndReached` isn't enough: it isn't called again while the length of the
 * list stays the same, nor while rows are still being rendered.
 */
export function useLoadMore({ count, loading, horizontal, threshold = 1, onLoadMore }: Options) {
  const screen = useContext(NavigationContext);
  const offset = useRef(0);
  const visibleLength = useRef(0);
  const contentLength = useRef(0);
  /** After a failure the page is requested again only when the user does something. */
  const nextPage = useRef<'idle' | 'requested' | 'failed'>('idle');

  const lengthOf = ({ width, height }: { width: number; height: number }) =>
    horizontal ? width : height;

  const loadNearEnd = () => {
    const lengthLeft = contentLength.current - visibleLength.current - offset.current;
    const isNearEnd = visibleLength.current > 0 && lengthLeft <= threshold * visibleLength.current;
    const canLoad = count > 0 && !loading && nextPage.current === 'idle';
    if (!isNearEnd || !canLoad) return;

    nextPage.current = 'requested';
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
    nextPage.current = 'idle';
    checkSoon();
  }, [checkSoon]);

  useEffect(() => screen?.addListener('focus', tryAgain), [screen, tryAgain]);

  useEffect(() => {
    if (loading) return;
    // If the page has been loaded, `count` has changed, and the effect below resets this.
    if (nextPage.current === 'requested') nextPage.current = 'failed';
    checkSoon();
  }, [checkSoon, loading]);

  useEffect(tryAgain, [count, tryAgain]);

  const onScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const newOffset = horizontal ? contentOffset.x : contentOffset.y;
    const isForward = newOffset > offset.current;
    offset.current = newOffset;
    visibleLength.current = lengthOf(layoutMeasurement);
    contentLength.current = lengthOf(contentSize);
    if (isForward && nextPage.current === 'failed') nextPage.current = 'idle';
    loadNearEnd();
  };

  const measured = {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      visibleLength.current = lengthOf(nativeEvent.layout);
      checkSoon();
    },
    onContentSizeChange: (width: number, height: number) => {
      contentLength.current = lengthOf({ width, height });
      checkSoon();
    },
  };

  return { tryAgain, onScroll, measured };
}
