/** What the running app still has to do before it ends. */
export const leaving = new Set<() => unknown>();
