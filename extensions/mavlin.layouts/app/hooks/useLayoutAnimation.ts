import { useEffect } from 'react';
import { animateNextLayout, type LayoutAnimationPreset } from '@mavlin/device';

/** Animates the layout whenever one of the values has changed. */
export function useLayoutAnimation(
  values: readonly unknown[] = [],
  preset: LayoutAnimationPreset = 'easeInEaseOut',
): void {
  useEffect(() => {
    animateNextLayout(preset);
    // The caller decides which changes are animated.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, values);
}
