import type { LoyaltyReward } from '../state';

/**
 * Open at the bottom: three quarters of a circle, from the lower left over the top to the lower
 * right.
 */
const SWEEP = 270;
const START = 225;

/** How far the points lead toward the goal, from 0 to 1. What costs nothing is reached. */
export const getShare = (points: number, required: number | null | undefined): number =>
  required ? Math.min(1, Math.max(0, points / required)) : 1;

export const isReached = (points: number, required: number | null | undefined): boolean =>
  points >= (required ?? 0);

export const getMaxRewardPoints = (rewards: readonly LoyaltyReward[]): number =>
  Math.max(0, ...rewards.map(({ pointsRequired }) => pointsRequired ?? 0));

/** Where on the gauge a share of it ends, in a square of that size. */
export function getGaugePoint(
  share: number,
  size: number,
  radius: number,
): { left: number; top: number } {
  const angle = ((START - share * SWEEP) * Math.PI) / 180;
  return { left: size / 2 + radius * Math.cos(angle), top: size / 2 - radius * Math.sin(angle) };
}

/** The gauge from its start up to a share of it, as a path. */
export function getGaugePath(share: number, size: number, radius: number): string {
  const start = getGaugePoint(0, size, radius);
  const end = getGaugePoint(share, size, radius);
  const isLong = share * SWEEP > 180;
  return `M${start.left} ${start.top}A${radius} ${radius} 0 ${isLong ? 1 : 0} 1 ${end.left} ${end.top}`;
}
