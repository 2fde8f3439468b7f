import { Accuracy, getCurrentPositionAsync } from 'expo-location';

export interface DevicePosition { coords: { latitude: number; longitude: number } }

/** Where the device is now. Fails when that can't be found out, or the user has not allowed it. */
export const getCurrentPosition = (): Promise<DevicePosition> => getCurrentPositionAsync({ accuracy: Accuracy.Balanced });
