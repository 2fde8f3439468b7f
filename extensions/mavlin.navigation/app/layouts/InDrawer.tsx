import type { ReactElement } from 'react';

/** On the phone React Navigation itself sees to the focus. */
export const InDrawer = ({ children }: { children: ReactElement }): ReactElement => children;
