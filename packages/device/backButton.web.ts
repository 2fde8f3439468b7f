import type { BackListener } from './types';

let listeners: readonly BackListener[] = [];
const press = (): boolean => listeners.some((listener) => listener());

// The page stands some entries ahead of where it was opened. So going back is a press of a button,
// not yet the end: also when she presses again before a slow device has answered.
const AHEAD = 5;
const getPlace = (): number => (history.state as { ahead?: number } | null)?.ahead ?? 0;
let place = 0;

function stepAhead(): void {
  for (place = getPlace(); place < AHEAD;) history.pushState({ ahead: ++place }, '');
}

/** Leaves for the page before this one. */
export function exitApp(): void {
  history.go(-getPlace() - 1);
  // Still here: there is no page before this one.
  setTimeout(stepAhead, 500);
}

/**
 * Answers each entry that the browser has gone back. To step ahead at once would count a press anew
 * that is on its way.
 */
function follow(): void {
  const presses = place - getPlace();
  place = getPlace();
  for (let i = 0; i < presses; i++) if (!press()) return exitApp();
  if (!place) stepAhead();
}

let isListening = false;

function listen(): void {
  if (isListening) return;
  isListening = true;
  stepAhead();
  addEventListener('popstate', follow);
  addEventListener('click', stepAhead, true);

  addEventListener('keydown', (event) => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    if (!press()) return exitApp();
    // Else the browser would close the next open dialog, too.
    event.preventDefault();
  });
}

/** The browser's own back button, and Escape. */
export function onBackPress(listener: BackListener): () => void {
  listen();
  listeners = [listener, ...listeners];

  return () => {
    listeners = listeners.filter((one) => one !== listener);
  };
}
