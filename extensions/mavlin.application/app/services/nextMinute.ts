const MINUTE_MS = 60_000;

/**
 * For questions about what is there by now. All who ask within the same minute ask at the same
 * address, so that a cache can answer them.
 */
export const nextMinute = (): string =>
  new Date(Math.ceil(Date.now() / MINUTE_MS) * MINUTE_MS).toISOString();
