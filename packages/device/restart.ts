import { DevSettings } from 'react-native';
import { reloadAsync } from 'expo-updates';
import { callLeaveListeners } from './leaveListeners';

/** Restarts the app, with the newest code package that was downloaded. */
export function restart(): void {
  void callLeaveListeners().then(reload);
}

function reload(): void {
  // A development build has no code packages, and loads its code from the computer.
  if (__DEV__) {
    DevSettings.reload();
  } else {
    reloadAsync().catch((error: unknown) => {
      console.error('The app could not be restarted.', error);
    });
  }
}

/** Does nothing: only in a browser does the app restart without asking the user. */
export const onRestartInPlace = (_keep: () => void): void => {};
