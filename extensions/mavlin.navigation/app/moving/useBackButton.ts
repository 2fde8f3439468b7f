import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandlerAndroid } from './backButton';

/**
 * Replaces what the phone's back button does while the calling screen is in front. While `onBack` is
 * undefined, the button works as usual.
 */
export function useBackButton(onBack: (() => void) | undefined): void {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused || !onBack) return undefined;
    const handlePress = () => {
      onBack();
      return true;
    };

    BackHandlerAndroid.addListener(handlePress);

    return () => {
      BackHandlerAndroid.removeListener(handlePress);
    };
  }, [isFocused, onBack]);
}
