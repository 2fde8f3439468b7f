import { Accelerometer } from 'expo-sensors';
import { recogniseShaking } from './shaking';

/** Calls `listener` each time the user shakes the device; returns how to stop that. */
export function onShake(listener: () => void): () => void {
  Accelerometer.setUpdateInterval(100);
  const subscription = Accelerometer.addListener(recogniseShaking(listener));

  return () => {
    subscription.remove();
  };
}
