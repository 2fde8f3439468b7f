import { useEffect } from 'react';
import { isScreenReaderOn, onInteraction, panels, type ShownPanel } from '@mavlin/device';

export type ShownToast = Extract<ShownPanel, { kind: 'toast' }>;

/**
 * How long a toast stays, in milliseconds: for `max`, or until the user does something, but at
 * least for `min`, since it may have appeared just before a press on something else.
 */
function getDurations({ title = '', message = '' }: ShownToast['content']) {
  // A touch silences the screen reader, and the user then looks for what it was reading.
  if (isScreenReaderOn()) return { min: 10_000, max: 20_000 };

  const readingTime = 3000 + (title + message).length * 40;
  return { min: 1500, max: Math.min(7000, readingTime) };
}

/**
 * Closes a toast after its time, or as soon as the user does something else. That may be a second
 * try, whose success must not appear beside the old failure. The time isn't started anew when the
 * toast moves into a dialog.
 */
export function useToastEnd(toast: ShownToast | undefined): void {
  useEffect(() => {
    if (!toast) return;

    const end = () => {
      panels.close(toast.id);
    };

    const { min, max } = getDurations(toast.content);
    const earliestEnd = Date.now() + min;
    let timer = setTimeout(end, max);

    const stopListening = onInteraction(() => {
      const rest = earliestEnd - Date.now();
      if (rest <= 0) return end();

      clearTimeout(timer);
      timer = setTimeout(end, rest);
    });

    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [toast]);
}
