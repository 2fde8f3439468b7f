import { connectStyle } from '@mavlin/theme';
import { ext } from '../ext';
import { drawMoveControl, type MoveControlProps } from './MoveControl';

/** The next track; turned half around by its style, the one before. */
export const SkipTrackControl = connectStyle(ext('SkipTrackControl'))(
  ({ isBack = false, ...props }: MoveControlProps & { isBack?: boolean }) =>
    drawMoveControl(
      'skip-next',
      isBack ? 'previousButton' : 'nextButton',
      'button',
      'skipIcon',
      props,
    ),
);
