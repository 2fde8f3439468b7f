import { detectShaking } from './detectShaking';

/** In m/s². */
const GRAVITY = 9.81;

export function onShake(listener: () => void): () => void {
  const addReading = detectShaking(listener);
  const onMotion = ({ accelerationIncludingGravity: felt }: DeviceMotionEvent) => {
    addReading({
      x: (felt?.x ?? 0) / GRAVITY,
      y: (felt?.y ?? 0) / GRAVITY,
      z: (felt?.z ?? 0) / GRAVITY,
    });
  };

  addEventListener('devicemotion', onMotion);

  return () => {
    removeEventListener('devicemotion', onMotion);
  };
}
