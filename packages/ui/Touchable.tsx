import { createContext, useCallback, useContext, useLayoutEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { platform } from '@mavlin/device';
import { AnnouncedName, useLabelWithItem } from './itemName';
import type { TouchableProps } from './platformPairs';
import { toNativeAccessibility } from './toNativeAccessibility';

/** Registers a touchable with the one around it. The returned function removes it again. */
const RegisterInParent = createContext<() => () => void>(() => () => {});

/**
 * VoiceOver reads a touchable as one accessibility element, and can't reach any control inside it.
 * So on an iPhone a card that contains buttons is no element itself: its texts and buttons are read
 * one by one, and a press on a text still presses the card. TalkBack on Android reaches both.
 */
function useInnerControls() {
  const registerInParent = useContext(RegisterInParent);
  const [innerCount, setInnerCount] = useState(0);

  const register = useCallback(() => {
    setInnerCount((count) => count + 1);
    return () => {
      setInnerCount((count) => count - 1);
    };
  }, []);

  useLayoutEffect(registerInParent, [registerInParent]);

  return { register, isOneElement: platform !== 'ios' || innerCount === 0 };
}

/**
 * Stands for a card that is no accessibility element itself: has the card's name read out, and
 * opens the card. It fills the card, since VoiceOver goes through the elements by their top edges
 * and so begins with it.
 */
const CardElement = ({ itemName, role, onPress }: TouchableProps) => (
  <View
    accessible
    accessibilityLabel={itemName ?? undefined}
    accessibilityRole={role === 'group' ? undefined : role}
    // React Native passes an event here too, which its types leave out.
    onAccessibilityTap={onPress as (() => void) | undefined}
    style={StyleSheet.absoluteFill}
  />
);

/**
 * React Native's touchable, for use inside the kit's components. It isn't bound to the theme, so no
 * rule of a screen applies to it.
 */
export function Touchable({ role = 'button', itemName, children, ...props }: TouchableProps) {
  const { register, isOneElement } = useInnerControls();
  const label = useLabelWithItem(props['aria-label'] ?? props.accessibilityLabel);
  const cardName = !isOneElement && props.onPress ? itemName : undefined;

  return (
    <RegisterInParent value={register}>
      <TouchableOpacity
        activeOpacity={0.6}
        accessible={isOneElement}
        {...props}
        {...toNativeAccessibility({ ...props, role, 'aria-label': label })}
        aria-label={label}
      >
        {!!cardName && <CardElement itemName={cardName} role={role} onPress={props.onPress} />}
        <AnnouncedName value={cardName ?? ''}>{children}</AnnouncedName>
      </TouchableOpacity>
    </RegisterInParent>
  );
}
