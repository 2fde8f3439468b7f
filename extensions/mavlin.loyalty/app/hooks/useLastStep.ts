import { useEffect, useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { onBackPress } from '@mavlin/device';
import { closeModal } from 'mavlin.navigation';
import { useStepTitle } from './useStepTitle';

const closeFlow = (): boolean => {
  closeModal();
  return true;
};

/**
 * For a screen that shows a result. The back button closes the whole flow, since the same could be
 * booked again on the screen before.
 */
export function useLastStep(navigation: ScreenProps['navigation'], title: string): void {
  useStepTitle(navigation, title);

  useLayoutEffect(() => {
    navigation?.setOptions({ headerLeft: () => null, gestureEnabled: false });
  }, [navigation]);

  useEffect(() => onBackPress(closeFlow), []);
}
