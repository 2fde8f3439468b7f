import { Alert } from 'react-native';
import type { AlertButton, AlertOptions } from './panels';

const isCancel = ({ style }: AlertButton): boolean => style === 'cancel';

/**
 * Android puts the last button where "yes" stands, and the one before it where "no" does. An iPhone
 * finds the place for "Cancel" by itself.
 */
function inOrder(buttons: readonly AlertButton[]): AlertButton[] {
  const others = buttons.filter((button) => !isCancel(button));
  return [...others.slice(0, -1), ...buttons.filter(isCancel), ...others.slice(-1)];
}

/** Tells the user something, or asks for a choice. Without buttons there is one that says "OK". */
export function alert(
  title: string,
  message = '',
  buttons?: readonly AlertButton[],
  options?: AlertOptions,
): void {
  Alert.alert(title, message, buttons && inOrder(buttons), options);
}
