import { connectStyle } from '@mavlin/theme';
import { ext } from '../ext';
import { drawMoveControl, type MoveControlProps } from './MoveControl';

/** Ten seconds back, or thirty forward. */
export const JumpTimeControl = connectStyle(ext('JumpTimeControl'))(
  ({ iconName, ...props }: MoveControlProps & { iconName: 'replay-10' | 'forward-30' }) =>
    drawMoveControl(
      iconName,
      iconName === 'replay-10' ? 'backwardButton' : 'forwardButton',
      'container',
      'icon',
      props,
    ),
);
