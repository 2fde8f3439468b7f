import { useEffect, useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { useIsFocused } from '@react-navigation/native';
import { BackHandlerAndroid, HeaderBackButton, type HeaderButtonProps } from 'mavlin.navigation';

interface WayBack {
  canGoBack?: boolean;
  /** Called in place of the usual way. */
  onCancel?: () => void;
}

/**
 * Closes the way back from a screen, or lets it lead elsewhere: that of the button in the header,
 * and of the phone's own.
 */
export function useWayBack(
  { navigation }: ScreenProps,
  { canGoBack = true, onCancel }: WayBack,
): void {
  const isFocused = useIsFocused();
  const isUsual = canGoBack && !onCancel;

  useLayoutEffect(() => {
    if (isUsual) return;
    const headerLeft = ({ tintColor }: HeaderButtonProps) =>
      canGoBack && <HeaderBackButton tintColor={tintColor} onPress={onCancel} />;
    navigation?.setOptions({ headerLeft, gestureEnabled: canGoBack });
  }, [navigation, isUsual, canGoBack, onCancel]);

  useEffect(() => {
    if (isUsual || !isFocused) return undefined;
    const answer = () => {
      if (canGoBack) onCancel?.();
      return true;
    };

    BackHandlerAndroid.addListener(answer);

    return () => {
      BackHandlerAndroid.removeListener(answer);
    };
  }, [isUsual, isFocused, canGoBack, onCancel]);
}
