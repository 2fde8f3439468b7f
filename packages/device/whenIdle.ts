const PAUSE_MS = 200;

/** Ends when there is nothing to render or to answer. Where nobody can tell, it is a pause. */
export const whenIdle = (): Promise<void> =>
  new Promise((go) => {
    if (typeof requestIdleCallback === 'function') {
      requestIdleCallback(() => {
        go();
      });
    } else {
      setTimeout(go, PAUSE_MS);
    }
  });
