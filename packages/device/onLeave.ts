import { leaveListeners } from './leaveListeners';

/**
 * Calls `listener` before the app restarts, which waits for the promise that the listener returns.
 * In a browser it is also called when the user leaves the page, which doesn't wait. It is not
 * called when the phone ends the app: that goes to the background first, which `onAppState`
 * reports. Returns a function that stops it.
 */
export function onLeave(listener: () => unknown): () => void {
  leaveListeners.add(listener);
  return () => {
    leaveListeners.delete(listener);
  };
}
