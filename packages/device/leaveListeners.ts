/** The listeners of `onLeave`. */
export const leaveListeners = new Set<() => unknown>();

/**
 * Calls all listeners, and resolves when they are done, even if one fails. The latest is called
 * first: a screen may still change the store, which saves its state after that.
 */
export const callLeaveListeners = (): Promise<unknown> =>
  Promise.allSettled([...leaveListeners].reverse().map(async (listener) => listener()));
