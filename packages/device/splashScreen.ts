import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** Leaves the splash screen standing until `hideSplashScreen`. */
export const keepSplashScreen = (): void => {
  preventAutoHideAsync().catch(() => {
    /* it is gone already */
  });
};

export const hideSplashScreen = (): void => {
  hide();
};
