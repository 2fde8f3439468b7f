import { useLayoutEffect, useRef } from 'react';
import { I18n, type ScreenProps } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { HeaderIconButton } from 'mavlin.navigation';
import { ext } from '../ext';

/** A title, and a button that brings back what the app has set. */
export function useSettingsHeader(
  { navigation }: ScreenProps,
  title: string,
  tint: unknown,
  restore: () => void,
): void {
  const latest = useRef(restore);

  useLayoutEffect(() => {
    latest.current = restore;
  });

  useLayoutEffect(() => {
    const headerRight = () => (
      <HeaderIconButton
        iconName="restore"
        aria-label={I18n.t(ext('restoreButton'))}
        tintColor={tint as Style}
        onPress={() => latest.current()}
      />
    );
    navigation?.setOptions({ title, headerRight });
  }, [navigation, title, tint]);
}
