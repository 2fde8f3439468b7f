/** The acceleration that counts as a strong move, in g. At rest it is 1. */
const STRONG = 1.8;
const MOVES = 3;
const WITHIN_MS = 1000;

/** In g. */
export interface Acceleration {
  x: number;
  y: number;
  z: number;
}

/**
 * Returns a function that takes the readings of the accelerometer. It calls `onShake` after several
 * strong moves in a short time.
 */
export function detectShaking(onShake: () => void): (reading: Acceleration, now?: number) => void {
  let moves: number[] = [];
  let wasStrong = false;

  return ({ x, y, z }, now = Date.now()) => {
    const isStrong = Math.hypot(x, y, z) > STRONG;
    if (isStrong && !wasStrong) moves = [...moves.filter((time) => now - time < WITHIN_MS), now];
    wasStrong = isStrong;
    if (moves.length < MOVES) return;

    moves = [];
    onShake();
  };
}
