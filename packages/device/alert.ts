import { Alert } from 'react-native';
import type { AlertButton, AlertOptions } from './panels';

const isCancel = ({ style }: AlertButton): boolean => style === 'cancel';

/**
 * Sorts "Cancel" to the place before the last. Android shows the last button as the positive one,
 * and the one before it as the negative one. An iPhone places "Cancel" by itself.
 */
function inOrder(buttons: readonly AlertButton[]): AlertButton[] {
  const others = buttons.filter((button) => !isCancel(button));
  return [...others.slice(0, -1), ...buttons.filter(isCancel), ...others.slice(-1)];
}

/** Shows a message, or lets the user choose between buttons. The default is a single "OK". */
export function alert(
  title: string,
  message = '',
  buttons?: readonly AlertButton[],
  options?: AlertOptions,
): void {
  Alert.alert(title, message, buttons && inOrder(buttons), options);
}
