import { useEffect } from 'react';
import { animateNextLayout, type LayoutAnimationPreset } from '@mavlin/device';

/** Lets the layout change softly whenever one of the values has changed. */
export function useLayoutAnimation(
  values: readonly unknown[] = [],
  preset: LayoutAnimationPreset = 'easeInEaseOut',
): void {
  useEffect(() => {
    animateNextLayout(preset);
    // The caller says which changes are to be animated.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, values);
}
