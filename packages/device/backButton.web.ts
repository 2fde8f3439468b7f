import type { BackListener } from './types';

let listeners: readonly BackListener[] = [];
const press = (): boolean => listeners.some((listener) => listener());

// The page adds some entries to the browser's history. A press of the back button then only goes
// back by an entry, which this module notices, and doesn't leave the page. There are several, for
// presses that come faster than a slow device handles them.
const ENTRIES = 5;
const getPosition = (): number => (history.state as { ahead?: number } | null)?.ahead ?? 0;
let position = 0;
let isLeaving = false;

function addEntries(upTo = ENTRIES): void {
  isLeaving = false;
  for (position = getPosition(); position < upTo;) {
    history.pushState({ ahead: ++position }, '');
  }
}

/**
 * Goes back to the page before this one. A tab that a link has opened has none: it then stays at its
 * first entry, where the next press closes it.
 */
export function exitApp(): void {
  isLeaving = getPosition() > 0;
  if (isLeaving) history.go(-getPosition());
  else history.back();
}

/**
 * Handles a press for each entry by which the browser has gone back. New entries are only added
 * when none is left, since a further press may be on its way and would be counted twice.
 */
function onHistoryChange(): void {
  const presses = position - getPosition();
  position = getPosition();
  if (isLeaving) return exitApp();
  for (let i = 0; i < presses; i++) if (!press()) return exitApp();
  if (!position) addEntries();
}

let isListening = false;

function listen(): void {
  if (isListening) return;
  isListening = true;
  addEntries();
  addEventListener('popstate', onHistoryChange);

  // Safari's back button skips entries that were added without a tap on the page, and Firefox's those
  // on which she has tapped nothing. So each tap adds one above the others, up to a limit.
  const onClick = () => {
    addEntries(Math.min(getPosition() + 1, 2 * ENTRIES));
  };
  addEventListener('click', onClick, true);

  addEventListener('keydown', (event) => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    if (!press()) return exitApp();
    // By default the browser would close the next open dialog, too.
    event.preventDefault();
  });
}

/** Listens to the browser's back button and to Escape. */
export function onBackPress(listener: BackListener): () => void {
  listen();
  listeners = [listener, ...listeners];

  return () => {
    listeners = listeners.filter((one) => one !== listener);
  };
}
