const MINUTE_MS = 60_000;

/**
 * For questions about what is there by now, or so much later. All who ask within the same minute ask
 * at the same address, so that a cache can answer them.
 */
export const nextMinute = (later = 0): string =>
  new Date(Math.ceil((Date.now() + later) / MINUTE_MS) * MINUTE_MS).toISOString();
