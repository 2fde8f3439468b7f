/** What the running app still has to do before it ends. */
export const leaveListeners = new Set<() => unknown>();

/**
 * Does all of it, the newest first: what a screen hands to the store then, the store still saves.
 * One that fails keeps nobody from leaving.
 */
export const callLeaveListeners = (): Promise<unknown> =>
  Promise.allSettled([...leaveListeners].reverse().map(async (listener) => listener()));
