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
  /** Added to `iconStyle` while the button is disabled. */
  disabledStyle?: Style;
}

/** A button that moves within the track or to another one. */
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
