import { DevSettings } from 'react-native';
import { reloadAsync } from 'expo-updates';
import { callLeaveListeners } from './leaveListeners';

/** Starts the app again, with the newest code package that the phone holds. */
export function restart(): void {
  void callLeaveListeners().then(reload);
}

function reload(): void {
  // A development build has no package to load: it fetches its code anew.
  if (__DEV__) {
    DevSettings.reload();
  } else {
    reloadAsync().catch((error: unknown) => {
      console.error('The app could not be restarted.', error);
    });
  }
}

/** A page in the browser is reloaded by itself; a phone starts newer code when she agrees. */
export const onRestartInPlace = (_keep: () => void): void => {};
