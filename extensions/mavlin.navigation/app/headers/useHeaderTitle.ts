import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';

/** Sets the title in the screen's header. */
export function useHeaderTitle(navigation: ScreenProps['navigation'], title: string): void {
  useLayoutEffect(() => {
    navigation?.setOptions({ title });
  }, [navigation, title]);
}
