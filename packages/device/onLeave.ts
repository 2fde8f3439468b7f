import { leaveListeners } from './leaveListeners';

/**
 * Calls `listener` when the running app ends: before a restart, which waits for what the listener
 * returns, and in a browser also when the page is left, which waits for nothing. Before the phone
 * ends an app it goes to the background: `onAppState` tells that. Returns how to stop it.
 */
export function onLeave(listener: () => unknown): () => void {
  leaveListeners.add(listener);
  return () => {
    leaveListeners.delete(listener);
  };
}
