import { Appearance } from 'react-native';

/**
 * What the phone draws for the app is as dark as its theme: keyboard, dialogs, pages of the web. A
 * browser has a page around the app, too.
 */
export const setPageColors = (_background: string, isDark: boolean): void => {
  Appearance.setColorScheme(isDark ? 'dark' : 'light');
};
