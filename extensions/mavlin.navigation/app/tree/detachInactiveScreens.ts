import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';

// A browser would go on drawing the tabs that nobody sees, and the keyboard could reach into them.
enableScreens();

/** Screens that nobody sees leave the view tree, but not on Android: what web views and maps show would be lost there. */
export const detachInactiveScreens = Platform.OS !== 'android';
