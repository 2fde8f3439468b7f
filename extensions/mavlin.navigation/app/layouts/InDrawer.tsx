import type { ReactElement } from 'react';

/** On the phone the kit itself sees to the focus. */
export const InDrawer = ({ children }: { children: ReactElement }): ReactElement => children;
