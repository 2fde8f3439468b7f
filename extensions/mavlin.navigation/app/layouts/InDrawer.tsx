import type { ReactElement } from 'react';

/** On phones React Navigation itself manages the focus. */
export const InDrawer = ({ children }: { children: ReactElement }): ReactElement => children;
