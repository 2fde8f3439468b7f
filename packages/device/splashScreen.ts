import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the splash screen until `hideSplashScreen` is called. */
export const keepSplashScreen = (): void => {
  preventAutoHideAsync().catch(() => {
    /* It is hidden already. */
  });
};

export const hideSplashScreen = (): void => {
  hide();
};
