const LONG_DURATION = 1800;
const LONG_INTERVAL = 10;
const MIN_INTERVAL = 2;

/** The seconds between two updates of the progress, for a track of this duration in seconds. */
export const calculateProgressInterval = (duration: number): number =>
  duration >= LONG_DURATION ? LONG_INTERVAL : Math.max(MIN_INTERVAL, Math.ceil(duration / 240));
