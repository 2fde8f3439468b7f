import { I18n } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { part } from '@mavlin/ui';
import { ext } from '../ext';
import { MoveButton, type MoveControlProps } from './MoveButton';

function PlainSkipTrackControl({
  isBack = false,
  style,
  ...props
}: MoveControlProps & { isBack?: boolean }) {
  return (
    <MoveButton
      {...props}
      iconName="skip-next"
      label={I18n.t(ext(isBack ? 'previousButton' : 'nextButton'))}
      buttonStyle={part(style, 'button')}
      iconStyle={part(style, 'skipIcon')}
      disabledStyle={part(style, 'disabled')}
    />
  );
}

/** The next track; turned half around by its style, the one before. */
export const SkipTrackControl = connectStyle(ext('SkipTrackControl'))(PlainSkipTrackControl);
