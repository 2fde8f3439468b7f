import { DevSettings } from 'react-native';
import { reloadAsync } from 'expo-updates';

/** Starts the app again, with the newest code package that the phone holds. */
export function restart(): void {
  // A development build has no package to load: it fetches its code anew.
  if (__DEV__) DevSettings.reload();
  else reloadAsync().catch((error: unknown) => { console.error('The app could not be restarted.', error); });
}
