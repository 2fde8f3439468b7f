import type { BackListener } from './types';

let listeners: readonly BackListener[] = [];
const press = (): boolean => listeners.some((listener) => listener());

// The page stands one entry ahead of where it was opened. So going back is a press of a button, not yet the end.
const isAhead = (): boolean => (history.state as { isAhead?: boolean } | null)?.isAhead === true;
const stepAhead = (): void => { if (!isAhead()) history.pushState({ isAhead: true }, ''); };

/** Leaves for the page before this one. */
export function exitApp(): void {
  history.go(isAhead() ? -2 : -1);
  // Still here: there is no page before this one.
  setTimeout(stepAhead, 500);
}

let isListening = false;
function listen(): void {
  if (isListening) return;
  isListening = true;
  stepAhead();
  addEventListener('popstate', () => {
    if (press()) stepAhead();
    else exitApp();
  });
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
  return () => { listeners = listeners.filter((one) => one !== listener); };
}
