import { Accelerometer } from 'expo-sensors';
import { detectShaking } from './detectShaking';

/** Calls `listener` each time the user shakes the device. Returns a function that stops it. */
export function onShake(listener: () => void): () => void {
  Accelerometer.setUpdateInterval(100);
  const subscription = Accelerometer.addListener(detectShaking(listener));

  return () => {
    subscription.remove();
  };
}
