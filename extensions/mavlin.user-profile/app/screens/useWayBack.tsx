import { useEffect, useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { useIsFocused } from '@react-navigation/native';
import { BackHandlerAndroid, HeaderBackButton, type HeaderButtonProps } from 'mavlin.navigation';

/**
 * What leads back from a screen, be it the button in the header or the phone's own. Without
 * `onCancel` nothing does.
 */
export function useWayBack({ navigation }: ScreenProps, onCancel?: () => void): void {
  const isFocused = useIsFocused();

  useLayoutEffect(() => {
    const headerLeft = ({ tintColor }: HeaderButtonProps) =>
      onCancel && <HeaderBackButton tintColor={tintColor} onPress={onCancel} />;
    navigation?.setOptions({ headerLeft, gestureEnabled: !!onCancel });
  }, [navigation, onCancel]);

  useEffect(() => {
    if (!isFocused) return undefined;
    const answer = () => {
      onCancel?.();
      return true;
    };

    BackHandlerAndroid.addListener(answer);

    return () => {
      BackHandlerAndroid.removeListener(answer);
    };
  }, [isFocused, onCancel]);
}
