import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useRef, type CSSProperties, type ReactElement } from 'react';

interface Props { children: ReactElement }

const WHOLE: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };

/** A screen beside the drawer. While that is open, neither the Tab key nor a screen reader gets here. */
export const BesideDrawer = ({ children }: Props) => <div inert={useDrawerStatus() === 'open'} style={WHOLE}>{children}</div>;

/** What the drawer holds, out of reach while it is closed. Open, it has the focus, and gives it back afterwards. */
export function InDrawer({ children }: Props) {
  const isOpen = useDrawerStatus() === 'open', content = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!isOpen) return;
    const before = document.activeElement as HTMLElement | null;
    const find = (selector: string) => content.current?.querySelector<HTMLElement>(selector);
    // It is still on its way in: the browser would scroll to where it comes from.
    (find('[aria-selected=true]') ?? find('[role=tab]'))?.focus({ preventScroll: true });
    return () => { before?.focus({ preventScroll: true }); };
  }, [isOpen]);
  return <div ref={content} inert={!isOpen} style={WHOLE}>{children}</div>;
}
