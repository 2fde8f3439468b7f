import { useDeferredValue, useEffect, useEffectEvent, type ReactNode } from 'react';

interface LaterProps {
  children: ReactNode;
  onDrawn: () => void;
}

/**
 * What lies below the first screenful: it is drawn a moment after the rest, so that reading can
 * begin.
 */
export function Later({ children, onDrawn }: LaterProps) {
  const isTime = useDeferredValue(true, false);
  const tell = useEffectEvent(onDrawn);

  useEffect(() => {
    if (isTime) tell();
  }, [isTime]);

  return isTime && children;
}
