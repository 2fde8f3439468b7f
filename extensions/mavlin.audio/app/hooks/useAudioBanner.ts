import { useCallback } from 'react';
import type { AppDispatch } from '@mavlin/core';
import { animateNextLayout } from '@mavlin/device';
import { useDispatch, useSelector } from 'react-redux';
import { getBannerShown, setBannerShown } from '../state';

/** The player's bar at the bottom of the app. */
export function useAudioBanner() {
  const dispatch = useDispatch<AppDispatch>();
  const isShown = useSelector(getBannerShown);

  const set = useCallback(
    (shown: boolean) => {
      animateNextLayout();
      dispatch(setBannerShown(shown));
    },
    [dispatch],
  );

  return {
    isShown,
    show: useCallback(() => {
      set(true);
    }, [set]),
    dismiss: useCallback(() => {
      set(false);
    }, [set]),
  };
}
