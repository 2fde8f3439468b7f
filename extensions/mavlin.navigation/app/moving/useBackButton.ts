import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandlerAndroid } from './backButton';

/**
 * What the phone's back button does while the calling screen is in front. Without it the button does
 * what it always does.
 */
export function useBackButton(onBack: (() => void) | undefined): void {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused || !onBack) return undefined;
    const answer = () => {
      onBack();
      return true;
    };

    BackHandlerAndroid.addListener(answer);

    return () => {
      BackHandlerAndroid.removeListener(answer);
    };
  }, [isFocused, onBack]);
}
