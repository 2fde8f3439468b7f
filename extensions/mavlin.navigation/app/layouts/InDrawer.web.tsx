import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useRef, type ReactElement } from 'react';
import { Reachable } from '../tree/Reachable.web';

/** What the drawer holds. Open, it has the focus, and gives it back afterwards. */
export function InDrawer({ children }: { children: ReactElement }) {
  const isOpen = useDrawerStatus() === 'open';
  const content = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!isOpen) return;
    const before = document.activeElement as HTMLElement | null;
    const find = (selector: string) => content.current?.querySelector<HTMLElement>(selector);
    // It is still on its way in: the browser would scroll to where it comes from.
    (find('[aria-selected=true]') ?? find('[role=tab]'))?.focus({ preventScroll: true });

    return () => {
      before?.focus({ preventScroll: true });
    };
  }, [isOpen]);

  return (
    <Reachable ref={content} isReachable={isOpen}>
      {children}
    </Reachable>
  );
}
