import { createContext, useCallback, useContext, useLayoutEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { platform } from '@mavlin/device';
import { HeardName, useWholeLabel } from './itemName';
import type { TouchableProps } from './platformPairs';
import { toNativeNames } from './toNativeNames';

/** Tells the control around that one stands in it, until what it returns is called. */
const EnterOuter = createContext<() => () => void>(() => () => {});

/**
 * An iPhone reads a control as one element, and what stands inside can't be reached. So a card that
 * holds buttons is none: its texts and buttons are read one after the other, and a press on a text
 * still presses the card. Android reaches both.
 */
function useInnerControls() {
  const enterOuter = useContext(EnterOuter);
  const [count, setCount] = useState(0);

  const enter = useCallback(() => {
    setCount((before) => before + 1);
    return () => {
      setCount((before) => before - 1);
    };
  }, []);

  useLayoutEffect(enterOuter, [enterOuter]);

  return { enter, isOneElement: platform !== 'ios' || count === 0 };
}

/**
 * What an iPhone reads of a card that is no element itself: its name, and that it opens. It lies
 * behind the whole card, since the phone goes by where things begin, from the top to the bottom.
 */
const CardElement = ({ itemName, role, onPress }: TouchableProps) => (
  <View
    accessible
    accessibilityLabel={itemName ?? undefined}
    accessibilityRole={role === 'group' ? undefined : role}
    // It comes with an event, as a press does.
    onAccessibilityTap={onPress as (() => void) | undefined}
    style={StyleSheet.absoluteFill}
  />
);

/** React Native's touchable, for the kit's own insides: no rule of a screen reaches it. */
export function Touchable({ role = 'button', itemName, children, ...props }: TouchableProps) {
  const { enter, isOneElement } = useInnerControls();
  const label = useWholeLabel(props['aria-label'] ?? props.accessibilityLabel);
  const nameFirst = !isOneElement && props.onPress ? itemName : undefined;

  return (
    <EnterOuter value={enter}>
      <TouchableOpacity
        activeOpacity={0.6}
        accessible={isOneElement}
        {...props}
        {...toNativeNames({ ...props, role, 'aria-label': label })}
        aria-label={label}
      >
        {!!nameFirst && <CardElement itemName={nameFirst} role={role} onPress={props.onPress} />}
        <HeardName value={nameFirst ?? ''}>{children}</HeardName>
      </TouchableOpacity>
    </EnterOuter>
  );
}
