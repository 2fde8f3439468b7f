import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { useDrivenValue } from './ScrollDriver';

/**
 * Lets a scroll view lead the scroll driver while its screen is in front. Returns what to call with
 * each new offset.
 */
export function useScrollDriving(isVertical: boolean): (offset: number) => void {
  const driver = useDrivenValue();
  const screen = useContext(NavigationContext);
  const offset = useRef(0);

  useEffect(() => {
    if (!screen || !isVertical) return;
    if (screen.isFocused()) driver.setValue(offset.current);

    const stopFocus = screen.addListener('focus', () => {
      driver.setValue(offset.current);
    });

    // The next screen may have nothing to scroll; its header starts at the top then.
    const stopBlur = screen.addListener('blur', () => {
      driver.setValue(0);
    });

    return () => {
      stopFocus();
      stopBlur();
    };
  }, [driver, isVertical, screen]);

  return useCallback(
    (next: number) => {
      offset.current = next;
      const isInFront = !screen || screen.isFocused();
      if (isVertical && isInFront) driver.setValue(next);
    },
    [driver, isVertical, screen],
  );
}
