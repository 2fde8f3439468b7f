import type { ReactElement } from 'react';

interface Props {
  isReachable: boolean;
  children: ReactElement;
}

/** On the phone React Navigation itself keeps screen readers from what is not in front. */
export const Reachable = ({ children }: Props): ReactElement => children;
