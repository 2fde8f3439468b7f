import { useDeferredValue, useEffect, useEffectEvent, type ReactNode } from 'react';

interface DeferredProps {
  children: ReactNode;
  onRendered: () => void;
}

/** Renders its children after the rest of the screen, so that the user sees the article sooner. */
export function Deferred({ children, onRendered }: DeferredProps) {
  const shouldRender = useDeferredValue(true, false);
  const notify = useEffectEvent(onRendered);

  useEffect(() => {
    if (shouldRender) notify();
  }, [shouldRender]);

  return shouldRender && children;
}
