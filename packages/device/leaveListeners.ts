/** What the running app still has to do before it ends. */
export const leaveListeners = new Set<() => unknown>();

/** Does all of it. One that fails keeps nobody from leaving. */
export const callLeaveListeners = (): Promise<unknown> =>
  Promise.allSettled([...leaveListeners].map(async (listener) => listener()));
