import { useCallback } from 'react';
import type { AppDispatch } from '@mavlin/core';
import { animateNextLayout } from '@mavlin/device';
import { useDispatch, useSelector } from 'react-redux';
import { getBannerShown, setBannerShown } from '../state';

/** Shows and hides the bar of the player at the bottom of the app. */
export function useAudioBanner() {
  const dispatch = useDispatch<AppDispatch>();
  const isShown = useSelector(getBannerShown);

  const setShown = useCallback(
    (shown: boolean) => {
      animateNextLayout();
      dispatch(setBannerShown(shown));
    },
    [dispatch],
  );

  return {
    isShown,
    show: useCallback(() => {
      setShown(true);
    }, [setShown]),
    dismiss: useCallback(() => {
      setShown(false);
    }, [setShown]),
  };
}
