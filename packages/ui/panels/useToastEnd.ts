import { useEffect } from 'react';
import { isScreenReaderOn, onInteraction, panels, type ShownPanel } from '@mavlin/device';

export type ShownToast = Extract<ShownPanel, { kind: 'toast' }>;

/**
 * How long a toast stays, in milliseconds: `most` when she does nothing, and `least` when she goes
 * on, since it may have come while she was pressing something else.
 */
function getTimes({ title = '', message = '' }: ShownToast['content']) {
  // Her next touch silences the phone. Then she looks for what it was saying.
  if (isScreenReaderOn()) return { least: 10_000, most: 20_000 };

  const readingTime = 3000 + (title + message).length * 40;
  return { least: 1500, most: Math.min(7000, readingTime) };
}

/**
 * Ends a toast when it has been read, or as soon as she goes on: what she presses next may be the
 * same thing again, and then its old failure would stand beside the success. The time counts from
 * when the toast has appeared, wherever it is rendered since.
 */
export function useToastEnd(toast: ShownToast | undefined): void {
  useEffect(() => {
    if (!toast) return;

    const end = () => {
      panels.close(toast.id);
    };

    const { least, most } = getTimes(toast.content);
    const earliestEnd = Date.now() + least;
    let timer = setTimeout(end, most);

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
