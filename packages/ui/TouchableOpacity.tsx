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
  const outerName = useContext(ItemName);
  const content = <ItemName value={itemName ?? outerName}>{children}</ItemName>;
  const canBePressed = props.onPress || props.onLongPress;

  if (!canBePressed) {
    // A link that leads nowhere must not be announced as one.
    return (
      <View role={role === 'link' ? undefined : role} {...props} style={nativeStyle(style)}>
        {content}
      </View>
    );
  }

  return (
    <Touchable
      activeOpacity={style.touchableOpacity?.activeOpacity}
      role={role}
      itemName={itemName}
      {...props}
      style={nativeStyle(style)}
    >
      {content}
    </Touchable>
  );
}

/**
 * A row, card or tile that can be pressed. One that contains further buttons needs `role="link"`
 * and an `itemName`: in a browser, screen readers can't reach the buttons inside a button.
 */
export const TouchableOpacity = connectStyle('mavlin.ui.TouchableOpacity')(PlainTouchableOpacity);
