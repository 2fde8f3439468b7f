import { BackHandler } from 'react-native';
import type { BackListener } from './types';

/**
 * Listens to the phone's back button. The latest listener is called first. Returns a function that
 * stops it.
 */
export function onBackPress(listener: BackListener): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => {
    subscription.remove();
  };
}

export const exitApp = (): void => {
  BackHandler.exitApp();
};
