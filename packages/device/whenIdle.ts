const PAUSE_MS = 200;

/** Resolves when the app has nothing else to do, or after a short pause where that is unknown. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => {
    if (typeof requestIdleCallback === 'function') {
      requestIdleCallback(() => {
        resolve();
      });
    } else {
      setTimeout(resolve, PAUSE_MS);
    }
  });
