import { useDeferredValue, useEffect, useEffectEvent, type ReactNode } from 'react';

interface LaterProps {
  children: ReactNode;
  onRendered: () => void;
}

/**
 * What lies below the first screenful: it is rendered a moment after the rest, so that reading can
 * begin.
 */
export function Later({ children, onRendered }: LaterProps) {
  const isTime = useDeferredValue(true, false);
  const tell = useEffectEvent(onRendered);

  useEffect(() => {
    if (isTime) tell();
  }, [isTime]);

  return isTime && children;
}
