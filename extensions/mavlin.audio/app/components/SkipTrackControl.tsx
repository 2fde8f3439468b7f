import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { ext } from '../ext';
import { MoveButton, type MoveControlProps } from './MoveButton';

function PlainSkipTrackControl({
  isBack = false,
  style,
  ...props
}: MoveControlProps & {
  isBack?: boolean;
  style: { button?: Style; skipIcon?: Style; disabled?: Style };
}) {
  return (
    <MoveButton
      {...props}
      iconName="skip-next"
      label={I18n.t(ext(isBack ? 'previousButton' : 'nextButton'))}
      buttonStyle={style.button}
      iconStyle={style.skipIcon}
      disabledStyle={style.disabled}
    />
  );
}

/** The next track; turned half around by its style, the one before. */
export const SkipTrackControl = connectStyle(ext('SkipTrackControl'))(PlainSkipTrackControl);
