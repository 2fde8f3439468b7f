import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useRef, type ReactElement } from 'react';
import { Reachable } from '../tree/Reachable.web';

/** Surrounds the drawer's content. Moves the focus into the open drawer, and back afterwards. */
export function InDrawer({ children }: { children: ReactElement }) {
  const isOpen = useDrawerStatus() === 'open';
  const content = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!isOpen) return;
    const previous = document.activeElement as HTMLElement | null;
    const find = (selector: string) => content.current?.querySelector<HTMLElement>(selector);
    // The drawer is still sliding in, and the browser would scroll to its position outside the page.
    (find('[aria-selected=true]') ?? find('[role=tab]'))?.focus({ preventScroll: true });

    return () => {
      previous?.focus({ preventScroll: true });
    };
  }, [isOpen]);

  return (
    <Reachable ref={content} isReachable={isOpen}>
      {children}
    </Reachable>
  );
}
