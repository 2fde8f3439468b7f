import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { panels } from '@mavlin/device';
import { ToastCard } from './ToastCard';

/** Identifies an open dialog, or the app itself if undefined. */
type Place = object | undefined;

/** The open dialogs. The last one is in front. */
let dialogs: readonly Place[] = [];
const listeners = new Set<() => void>();

function setDialogs(next: readonly Place[]): void {
  dialogs = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Shows only the newest toast. A closed one stays mounted until it has faded out. */
function NewestToast({ isInDialog }: { isInDialog: boolean }) {
  const toast = useSyncExternalStore(panels.subscribe, panels.getShown, panels.getShown).findLast(
    (panel) => panel.kind === 'toast',
  );
  const [shown, setShown] = useState(toast);
  if (toast && toast !== shown) setShown(toast);

  return shown && <ToastCard key={shown.id} {...shown} visible={!!toast} isInDialog={isInDialog} />;
}

/** Shows toasts while its place is in front: a dialog, or the app itself when none is open. */
export function Toasts({ place }: { place?: Place }) {
  const front = useSyncExternalStore(
    subscribe,
    () => dialogs.at(-1),
    () => undefined,
  );

  return front === place && <NewestToast isInDialog={!!place} />;
}

/** Shows toasts within a dialog, which would cover those of the app. */
export function DialogToasts() {
  const [place] = useState<Place>(() => ({}));

  useLayoutEffect(() => {
    setDialogs([...dialogs, place]);
    return () => {
      setDialogs(dialogs.filter((dialog) => dialog !== place));
    };
  }, [place]);

  return <Toasts place={place} />;
}
