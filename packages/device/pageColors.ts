import { NavigationBar } from 'expo-navigation-bar';
import { Appearance } from 'react-native';
import { platform } from './platform';

/**
 * Lets the phone draw its keyboard, dialogs, web pages and (on Android) the strip behind its three
 * buttons in the colour scheme of the theme. The background is only needed in a browser, for the
 * page around the app.
 */
export const setPageColors = (_background: string, isDark: boolean): void => {
  Appearance.setColorScheme(isDark ? 'dark' : 'light');
  if (platform === 'android') NavigationBar.setStyle(isDark ? 'light' : 'dark');
};
