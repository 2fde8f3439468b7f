const MINUTE_MS = 60_000;

/**
 * The current time, or `later` milliseconds from now, rounded up to a minute. For times in the URL
 * of a request: a cache can only serve it again while the URL stays the same.
 */
export const roundUpToMinute = (later = 0): string =>
  new Date(Math.ceil((Date.now() + later) / MINUTE_MS) * MINUTE_MS).toISOString();
