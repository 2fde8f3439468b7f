import { Appearance } from 'react-native';

/**
 * Lets the phone draw its keyboard, dialogs and web pages in the colour scheme of the theme. The
 * background is only needed in a browser, for the page around the app.
 */
export const setPageColors = (_background: string, isDark: boolean): void => {
  Appearance.setColorScheme(isDark ? 'dark' : 'light');
};
