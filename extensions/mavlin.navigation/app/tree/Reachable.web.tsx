import type { CSSProperties, ReactElement, Ref } from 'react';

interface Props {
  isReachable: boolean;
  ref?: Ref<HTMLDivElement>;
  children: ReactElement;
}

const FILL: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };

/** Makes a screen that is rendered but not in front unreachable by keyboard and screen readers. */
export const Reachable = ({ isReachable, ...props }: Props) => (
  <div {...props} inert={!isReachable} style={FILL} />
);
