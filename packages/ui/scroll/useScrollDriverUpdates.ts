import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { useScrollValue } from './ScrollDriver';

/**
 * Lets a scroll view set the scroll driver while its screen is in front. Call the returned function
 * with each new offset.
 */
export function useScrollDriverUpdates(isVertical: boolean): (offset: number) => void {
  const driver = useScrollValue();
  const screen = useContext(NavigationContext);
  const offset = useRef(0);

  useEffect(() => {
    if (!screen || !isVertical) return;
    if (screen.isFocused()) driver.setValue(offset.current);

    const stopFocus = screen.addListener('focus', () => {
      driver.setValue(offset.current);
    });

    // The next screen may not scroll at all, and then needs an offset of 0.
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
