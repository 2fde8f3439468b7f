import { callLeaveListeners } from './leaveListeners';

/** Not at once: a page that is being left may lose what it still writes. */
export function restart(): void {
  void callLeaveListeners().then(() => {
    globalThis.location.reload();
  });
}
