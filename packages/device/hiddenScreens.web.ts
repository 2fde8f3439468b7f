import { enableScreens } from 'react-native-screens';

// Without it a browser would go on rendering hidden tabs, and the Tab key would lead into them.
enableScreens();

export const detachInactiveScreens = true;
