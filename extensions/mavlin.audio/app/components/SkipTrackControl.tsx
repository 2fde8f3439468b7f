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

/**
 * Skips to the next track or, with `isBack`, to the previous one; the style then rotates the icon.
 */
export const SkipTrackControl = connectStyle(ext('SkipTrackControl'))(PlainSkipTrackControl);
