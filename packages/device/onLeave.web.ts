import { callLeaveListeners, leaveListeners } from './leaveListeners';

/**
 * Asked twice: the next page may start to read before this one learns that it is hidden, and phones
 * only tell that.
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
