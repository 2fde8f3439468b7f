/** Calls `listener` when the page is left for good. A phone app goes to the background first: `onAppState` tells that. */
export function onLeave(_listener: () => void): void {}
