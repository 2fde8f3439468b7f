const LONG = 1800;
const LONG_INTERVAL = 10;
const SHORTEST = 2;

/** How many seconds lie between two notes of where a track is, which takes so many seconds. */
export const calculateProgressInterval = (duration: number): number =>
  duration >= LONG ? LONG_INTERVAL : Math.max(SHORTEST, Math.ceil(duration / 240));
