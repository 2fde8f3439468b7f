import { useContext } from 'react';
import { View } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { ItemName } from './itemName';
import type { TouchableProps } from './platformPairs';
import { Touchable } from './Touchable';
import { nativeStyle, type KitProps } from './nativeStyle';

export type TouchableOpacityProps = Styled<TouchableProps>;

function PlainTouchableOpacity({
  style,
  role,
  itemName,
  children,
  ...props
}: KitProps<TouchableOpacityProps, { touchableOpacity?: { activeOpacity?: number } }>) {
  const nameAround = useContext(ItemName);
  const content = <ItemName value={itemName ?? nameAround}>{children}</ItemName>;

  return props.onPress || props.onLongPress ? (
    <Touchable
      activeOpacity={style.touchableOpacity?.activeOpacity}
      role={role}
      itemName={itemName}
      {...props}
      style={nativeStyle(style)}
    >
      {content}
    </Touchable>
  ) : (
    // What leads nowhere is no link.
    <View role={role === 'link' ? undefined : role} {...props} style={nativeStyle(style)}>
      {content}
    </View>
  );
}

/**
 * A row, card or tile that can be pressed. One that holds further buttons takes role="link", since
 * what a button holds can't be reached in a browser by those who can't see it, and an `itemName`.
 */
export const TouchableOpacity = connectStyle('mavlin.ui.TouchableOpacity')(PlainTouchableOpacity);
