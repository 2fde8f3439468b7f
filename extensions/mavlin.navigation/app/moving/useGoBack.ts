import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { goBack } from './navigationRef';

/**
 * Goes back from the calling screen, for use after a request. By then the user may have opened
 * another screen above it. That one stays, and the calling screen closes when the user returns to
 * it.
 */
export function useGoBack(): () => void {
  const isFocused = useIsFocused();
  const [isDone, setDone] = useState(false);

  useEffect(() => {
    if (isDone && isFocused) goBack();
  }, [isDone, isFocused]);

  return useCallback(() => {
    setDone(true);
  }, []);
}
