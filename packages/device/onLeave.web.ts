import { leaveListeners } from './leaveListeners';

/**
 * Asked twice: the next page may start to read before this one learns that it is hidden, and phones
 * only tell that.
 */
export function onLeave(listener: () => unknown): void {
  leaveListeners.add(listener);
  for (const event of ['beforeunload', 'pagehide']) {
    globalThis.addEventListener?.(event, () => void listener());
  }
}
