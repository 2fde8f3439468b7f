import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { HeaderBackButton, useBackButton, type HeaderButtonProps } from 'mavlin.navigation';

interface WayBack {
  canGoBack?: boolean;
  /** Called in place of going back. */
  onCancel?: () => void;
}

const doNothing = () => {};

/** Replaces or disables going back, both for the button in the header and for that of the phone. */
export function useWayBack(
  { navigation }: ScreenProps,
  { canGoBack = true, onCancel }: WayBack,
): void {
  const isDefault = canGoBack && !onCancel;

  useLayoutEffect(() => {
    if (isDefault) return;
    const headerLeft = ({ tintColor }: HeaderButtonProps) =>
      canGoBack && <HeaderBackButton tintColor={tintColor} onPress={onCancel} />;
    navigation?.setOptions({ headerLeft, gestureEnabled: canGoBack });
  }, [navigation, isDefault, canGoBack, onCancel]);

  useBackButton(canGoBack ? onCancel : doNothing);
}
