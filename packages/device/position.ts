import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import type { DevicePosition } from './types';

/** Returns the location of the device. Rejects if it is unknown or the user hasn't allowed it. */
export const getCurrentPosition = (): Promise<DevicePosition> =>
  getCurrentPositionAsync({ accuracy: Accuracy.Balanced });
