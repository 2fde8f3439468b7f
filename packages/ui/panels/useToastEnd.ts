import { useEffect } from 'react';
import { onInteraction, panels, type ShownPanel } from '@mavlin/device';

export type ShownToast = Extract<ShownPanel, { kind: 'toast' }>;

/** Nothing goes before that: it may have come while she was pressing something else. */
const NOTICED_AFTER_MS = 1500;
const LONGEST_MS = 7000;

/** Long enough to be read without haste. */
const readingTime = ({ title = '', message = '' }: ShownToast['content']) =>
  Math.min(LONGEST_MS, 3000 + (title + message).length * 40);

/**
 * Ends a toast when it has been read, or as soon as she goes on: what she presses next may be the
 * same thing again, and then its old failure would stand beside the success. The time counts from
 * when the toast has appeared, wherever it is drawn since.
 */
export function useToastEnd(toast: ShownToast | undefined): void {
  useEffect(() => {
    if (!toast) return;

    const end = () => {
      panels.close(toast.id);
    };

    const noticedAt = Date.now() + NOTICED_AFTER_MS;
    let timer = setTimeout(end, readingTime(toast.content));

    const stopListening = onInteraction(() => {
      const missing = noticedAt - Date.now();
      if (missing <= 0) return end();

      clearTimeout(timer);
      timer = setTimeout(end, missing);
    });

    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [toast]);
}
