import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { goBack } from './navigationRef';

/**
 * Goes back from the calling screen, for what ends with a slow answer: by then the user may have
 * left it, or be reading something else. Then that stays in front, and the screen goes when she
 * returns to it.
 */
export function useGoBack(): () => void {
  const isFocused = useIsFocused();
  const [isOver, setOver] = useState(false);

  useEffect(() => {
    if (isOver && isFocused) goBack();
  }, [isOver, isFocused]);

  return useCallback(() => {
    setOver(true);
  }, []);
}
