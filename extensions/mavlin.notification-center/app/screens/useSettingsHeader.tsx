import { useEffectEvent, useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { HeaderIconButton } from 'mavlin.navigation';
import { text } from '../texts';

/** Sets the header: a title, and a button that restores the defaults. */
export function useSettingsHeader(
  { navigation }: ScreenProps,
  title: string,
  tint: unknown,
  restore: () => void,
): void {
  const onRestore = useEffectEvent(restore);

  useLayoutEffect(() => {
    const headerRight = () => (
      <HeaderIconButton
        iconName="restore"
        aria-label={text('restoreButton')}
        tintColor={tint as Style}
        onPress={() => onRestore()}
      />
    );
    navigation?.setOptions({ title, headerRight });
  }, [navigation, title, tint]);
}
