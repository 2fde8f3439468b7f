import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { panels } from '@mavlin/device';
import { ToastCard } from './ToastCard';

type Place = object | undefined;

/** The dialogs that are open, the one in front last. */
let dialogs: readonly Place[] = [];
const watchers = new Set<() => void>();

function change(next: readonly Place[]): void {
  dialogs = next;
  for (const watcher of watchers) watcher();
}

function subscribe(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
}

/** The newest toast. One that is over stays mounted until it has faded. */
function NewestToast({ isInDialog }: { isInDialog: boolean }) {
  const toast = useSyncExternalStore(panels.subscribe, panels.getShown, panels.getShown).findLast(
    (panel) => panel.kind === 'toast',
  );
  const [shown, setShown] = useState(toast);
  if (toast && toast !== shown) setShown(toast);

  return shown && <ToastCard key={shown.id} {...shown} visible={!!toast} isInDialog={isInDialog} />;
}

/** Shows toasts when this place is in front: a dialog, or the app itself when none is open. */
export function Toasts({ place }: { place?: Place }) {
  const front = useSyncExternalStore(
    subscribe,
    () => dialogs.at(-1),
    () => undefined,
  );

  return front === place && <NewestToast isInDialog={!!place} />;
}

/** For a dialog: it hides what the app shows under it. */
export function DialogToasts() {
  const [place] = useState<Place>(() => ({}));

  useLayoutEffect(() => {
    change([...dialogs, place]);
    return () => {
      change(dialogs.filter((one) => one !== place));
    };
  }, [place]);

  return <Toasts place={place} />;
}
