import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';

/** Names a screen in its header, anew when the name changes: with the language, for one. */
export function useHeaderTitle(navigation: ScreenProps['navigation'], title: string): void {
  useLayoutEffect(() => {
    navigation?.setOptions({ title });
  }, [navigation, title]);
}
