import { I18n, type OwnTextKey } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { Button, Icon, part } from '@mavlin/ui';
import { ext } from '../ext';

export interface MoveControlProps {
  onPress: () => void;
  disabled?: boolean;
  style: Style;
}

/** A button that leads to another place of the sound. */
export const drawMoveControl = (
  iconName: string,
  text: OwnTextKey<'mavlin.audio'>,
  ground: string,
  icon: string,
  { onPress, disabled = false, style }: MoveControlProps,
) => (
  <Button
    styleName="clear tight"
    aria-label={I18n.t(ext(text))}
    disabled={disabled}
    style={part(style, ground)}
    onPress={onPress}
  >
    <Icon name={iconName} style={[part(style, icon), disabled ? part(style, 'disabled') : {}]} />
  </Button>
);
