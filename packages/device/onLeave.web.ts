import { callLeaveListeners, leaveListeners } from './leaveListeners';

/**
 * "pagehide" may come too late, when the next page has begun to read the storage. But phones only
 * send that one.
 */
for (const event of ['beforeunload', 'pagehide']) {
  globalThis.addEventListener?.(event, () => void callLeaveListeners());
}

export function onLeave(listener: () => unknown): () => void {
  leaveListeners.add(listener);
  return () => {
    leaveListeners.delete(listener);
  };
}
