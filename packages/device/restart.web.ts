import { callLeaveListeners } from './leaveListeners';

/** Not at once: a page that is being left may lose what it still writes. */
export function restart(): void {
  void callLeaveListeners().then(() => {
    globalThis.location.reload();
  });
}

let keepPlace = (): void => {};

/** What writes down where she stands, for the page that comes next. */
export const onRestartInPlace = (keep: () => void): void => {
  keepPlace = keep;
};

/** For newer code that she hasn't asked for: she goes on where she was. */
export function restartInPlace(): void {
  keepPlace();
  restart();
}
