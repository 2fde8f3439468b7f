import { Alert } from 'react-native';
import type { AlertButton, AlertOptions } from './panels';

/** Tells the user something, or asks for a choice. Without buttons there is one that says "OK". */
export function alert(
  title: string,
  message = '',
  buttons?: readonly AlertButton[],
  options?: AlertOptions,
): void {
  Alert.alert(title, message, buttons && [...buttons], options);
}
