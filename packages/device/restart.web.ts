import { callLeaveListeners } from './leaveListeners';

/** Reloads the page once everything is saved. Writes of an unloading page may be lost. */
export function restart(): void {
  void callLeaveListeners().then(() => {
    globalThis.location.reload();
  });
}

let savePlace = (): void => {};

/** Sets the function that saves where in the app the user is. It runs before `restartInPlace`. */
export const onRestartInPlace = (save: () => void): void => {
  savePlace = save;
};

/** Loads newer code without asking the user, who continues on the same screen. */
export function restartInPlace(): void {
  savePlace();
  restart();
}
