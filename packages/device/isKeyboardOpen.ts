import { Keyboard } from 'react-native';

/** Whether the phone's keyboard covers the lower part of the app. */
export const isKeyboardOpen = (): boolean => Keyboard.isVisible();
