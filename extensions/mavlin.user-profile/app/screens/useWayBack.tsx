import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { HeaderBackButton, useBackButton, type HeaderButtonProps } from 'mavlin.navigation';

interface WayBack {
  canGoBack?: boolean;
  /** Called in place of the usual way. */
  onCancel?: () => void;
}

const stay = () => {};

/**
 * Closes the way back from a screen, or lets it lead elsewhere: that of the button in the header,
 * and of the phone's own.
 */
export function useWayBack(
  { navigation }: ScreenProps,
  { canGoBack = true, onCancel }: WayBack,
): void {
  const isUsual = canGoBack && !onCancel;

  useLayoutEffect(() => {
    if (isUsual) return;
    const headerLeft = ({ tintColor }: HeaderButtonProps) =>
      canGoBack && <HeaderBackButton tintColor={tintColor} onPress={onCancel} />;
    navigation?.setOptions({ headerLeft, gestureEnabled: canGoBack });
  }, [navigation, isUsual, canGoBack, onCancel]);

  useBackButton(canGoBack ? onCancel : stay);
}
