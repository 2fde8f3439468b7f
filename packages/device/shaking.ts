/** Times the pull of the earth. At rest a phone feels 1. */
const STRONG = 1.8;
const MOVES = 3;
const WITHIN_MS = 1000;

export interface Acceleration {
  x: number;
  y: number;
  z: number;
}

/**
 * Takes what the phone feels, in times the pull of the earth, and calls `onShake` when it is moved
 * to and fro.
 */
export function recogniseShaking(onShake: () => void): (felt: Acceleration, now?: number) => void {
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
