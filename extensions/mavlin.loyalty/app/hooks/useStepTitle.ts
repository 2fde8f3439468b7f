import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';

/** Sets the title in the header. An empty one hides it, for a screen that has its title itself. */
export function useStepTitle(navigation: ScreenProps['navigation'], title: string): void {
  useLayoutEffect(() => {
    navigation?.setOptions({ title, ...(!title && { headerTitle: () => null }) });
  }, [navigation, title]);
}
