/** What the running app still has to do before it ends. */
export const leaving = new Set<() => unknown>();

/** Does all of it. One that fails keeps nobody from leaving. */
export const finish = (): Promise<unknown> =>
  Promise.allSettled([...leaving].map(async (listener) => listener()));
