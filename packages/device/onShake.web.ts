import { recogniseShaking } from './shaking';

const EARTH = 9.81;

export function onShake(listener: () => void): () => void {
  const feel = recogniseShaking(listener);
  const moved = ({ accelerationIncludingGravity: felt }: DeviceMotionEvent) => {
    feel({ x: (felt?.x ?? 0) / EARTH, y: (felt?.y ?? 0) / EARTH, z: (felt?.z ?? 0) / EARTH });
  };

  addEventListener('devicemotion', moved);

  return () => {
    removeEventListener('devicemotion', moved);
  };
}
