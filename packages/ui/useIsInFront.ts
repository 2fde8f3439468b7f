import { useContext, useEffect, useState } from 'react';
import { NavigationContext } from '@react-navigation/native';

/** False while another screen stands before the one that this is on. */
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
