import type { CSSProperties, ReactElement, Ref } from 'react';

interface Props {
  isReachable: boolean;
  ref?: Ref<HTMLDivElement>;
  children: ReactElement;
}

const WHOLE: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };

/** What is rendered but not in front: the Tab key and screen readers pass it by. */
export const Reachable = ({ isReachable, ...props }: Props) => (
  <div {...props} inert={!isReachable} style={WHOLE} />
);
