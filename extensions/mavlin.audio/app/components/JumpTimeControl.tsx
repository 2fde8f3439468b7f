import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { ext } from '../ext';
import { MoveButton, type MoveControlProps } from './MoveButton';

export interface JumpTimeControlProps extends MoveControlProps {
  iconName: 'replay-10' | 'forward-30';
  style: { container?: Style; icon?: Style; disabled?: Style };
}

function PlainJumpTimeControl({ style, ...props }: JumpTimeControlProps) {
  return (
    <MoveButton
      {...props}
      label={I18n.t(ext(props.iconName === 'replay-10' ? 'backwardButton' : 'forwardButton'))}
      buttonStyle={style.container}
      iconStyle={style.icon}
      disabledStyle={style.disabled}
    />
  );
}

/** Ten seconds back, or thirty forward. */
export const JumpTimeControl = connectStyle(ext('JumpTimeControl'))(PlainJumpTimeControl);
