import { View } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import type { TouchableProps } from './platformPairs';
import { Touchable } from './Touchable';
import { toolkitStyle, type Kit } from './toolkitStyle';

export type TouchableOpacityProps = Styled<TouchableProps>;

function PlainTouchableOpacity({
  style,
  role,
  ...props
}: Kit<TouchableOpacityProps, { touchableOpacity?: { activeOpacity?: number } }>) {
  return props.onPress || props.onLongPress ? (
    <Touchable
      activeOpacity={style.touchableOpacity?.activeOpacity}
      role={role}
      {...props}
      style={toolkitStyle(style)}
    />
  ) : (
    // What leads nowhere is no link.
    <View role={role === 'link' ? undefined : role} {...props} style={toolkitStyle(style)} />
  );
}

/**
 * A row, card or tile that can be pressed. One that holds further buttons takes role="link": what a
 * button holds can't be reached in a browser by those who can't see it.
 */
export const TouchableOpacity = connectStyle('mavlin.ui.TouchableOpacity')(PlainTouchableOpacity);
