import { I18n } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { part } from '@mavlin/ui';
import { ext } from '../ext';
import { MoveButton, type MoveControlProps } from './MoveButton';

function PlainJumpTimeControl({
  style,
  ...props
}: MoveControlProps & { iconName: 'replay-10' | 'forward-30' }) {
  return (
    <MoveButton
      {...props}
      label={I18n.t(ext(props.iconName === 'replay-10' ? 'backwardButton' : 'forwardButton'))}
      buttonStyle={part(style, 'container')}
      iconStyle={part(style, 'icon')}
      disabledStyle={part(style, 'disabled')}
    />
  );
}

/** Ten seconds back, or thirty forward. */
export const JumpTimeControl = connectStyle(ext('JumpTimeControl'))(PlainJumpTimeControl);
