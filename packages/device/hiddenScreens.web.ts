import { enableScreens } from 'react-native-screens';

// Else a browser goes on rendering the tabs that nobody sees, and the Tab key leads into them.
enableScreens();

export const detachInactiveScreens = true;
