import { useContext, useEffect, useState } from 'react';
import { NavigationContext } from '@react-navigation/native';

/** Whether the surrounding screen is the one in front. True outside of the navigation. */
export function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const [isInFront, setInFront] = useState(() => navigation?.isFocused() ?? true);

  useEffect(() => {
    const stops = [
      navigation?.addListener('focus', () => {
        setInFront(true);
      }),
      navigation?.addListener('blur', () => {
        setInFront(false);
      }),
    ];

    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation]);

  return isInFront;
}
