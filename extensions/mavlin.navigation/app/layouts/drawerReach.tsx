import type { ReactElement } from 'react';

interface Props { children: ReactElement }

// On the phone the kit keeps whatever lies under the drawer or waits in it from screen readers.
export const BesideDrawer = ({ children }: Props): ReactElement => children;
export const InDrawer = BesideDrawer;
