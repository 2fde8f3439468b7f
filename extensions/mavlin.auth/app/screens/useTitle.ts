import { useContext, useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { LocalizationContext } from 'mavlin.i18n';
import { text } from '../texts';

/** Writes the header's title, and draws the screen anew when the language changes. */
export function useTitle({ navigation }: ScreenProps, key: Parameters<typeof text>[0]): void {
  useContext(LocalizationContext);
  const title = text(key);

  useLayoutEffect(() => {
    navigation?.setOptions({ title });
  }, [navigation, title]);
}
