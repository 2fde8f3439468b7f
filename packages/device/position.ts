import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import type { DevicePosition } from './types';

/** Where the device is now. Fails when that can't be found out, or the user has not allowed it. */
export const getCurrentPosition = (): Promise<DevicePosition> =>
  getCurrentPositionAsync({ accuracy: Accuracy.Balanced });
