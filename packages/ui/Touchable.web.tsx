import { useImperativeHandle, useLayoutEffect, useRef, type KeyboardEvent } from 'react';
import { TouchableOpacity, type View } from 'react-native';
import { useWholeLabel } from './itemName';
import type { TouchableProps } from './platformPairs';

const pressWith = (key: string) => ({
  onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== key || event.target !== event.currentTarget) return;
    // Else the space bar also scrolls the page.
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
});

const space = pressWith(' ');
const enter = pressWith('Enter');

/**
 * The toolkit hears the space bar for buttons alone, so not for tabs and choices, and Enter for all
 * but links.
 */
const pressKeys = (role: string): object | undefined =>
  role === 'button' ? undefined : role === 'link' ? enter : space;

/** In place of what it does otherwise. */
const SWITCHED_OFF: TouchableProps = {
  onPress: undefined,
  onLongPress: undefined,
  onPressIn: undefined,
  onPressOut: undefined,
  activeOpacity: 1,
};

const ORDINARY_POINTER = { cursor: 'auto' } as const;

/**
 * The toolkit's touchable, for the kit's own insides: no rule of a screen reaches it.
 *
 * One that is switched off keeps the focus, since many are so for a moment only. The toolkit would
 * take it out of the keyboard's reach, so it isn't told.
 */
export function Touchable({
  ref,
  role = 'button',
  disabled = false,
  itemName: _,
  ...props
}: TouchableProps) {
  const label = useWholeLabel(props['aria-label'] ?? props.accessibilityLabel);
  const control = useRef<View>(null);
  useImperativeHandle(ref, () => control.current!);

  useLayoutEffect(() => {
    const element = control.current as unknown as HTMLElement;
    if (disabled) element.setAttribute('aria-disabled', 'true');
    else element.removeAttribute('aria-disabled');
  });

  return (
    <TouchableOpacity
      activeOpacity={0.6}
      {...pressKeys(role)}
      {...props}
      {...(disabled && SWITCHED_OFF)}
      ref={control}
      role={role}
      aria-label={label}
      style={[props.style, disabled && ORDINARY_POINTER]}
    />
  );
}
