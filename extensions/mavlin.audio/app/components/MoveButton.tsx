import type { Style } from '@mavlin/theme';
import { Button, Icon, type IconName } from '@mavlin/ui';

export interface MoveControlProps {
  onPress: () => void;
  disabled?: boolean;
}

interface MoveButtonProps extends MoveControlProps {
  iconName: IconName;
  label: string;
  buttonStyle?: Style;
  iconStyle?: Style;
  /** Of an icon that can't be pressed. */
  disabledStyle?: Style;
}

/** Leads to another place of the sound. */
export const MoveButton = ({
  iconName,
  label,
  onPress,
  disabled = false,
  buttonStyle,
  iconStyle,
  disabledStyle,
}: MoveButtonProps) => (
  <Button
    styleName="clear tight"
    aria-label={label}
    disabled={disabled}
    style={buttonStyle}
    onPress={onPress}
  >
    <Icon name={iconName} style={[iconStyle, disabled ? disabledStyle : {}]} />
  </Button>
);
