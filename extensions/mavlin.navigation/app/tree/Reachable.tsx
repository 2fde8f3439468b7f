import type { ReactElement } from 'react';

interface Props {
  isReachable: boolean;
  children: ReactElement;
}

/** On phones React Navigation itself hides screens that aren't in front from screen readers. */
export const Reachable = ({ children }: Props): ReactElement => children;
