import { useState } from 'react';

/**
 * Runs one thing at a time and tells whether it runs: what is pressed twice must not happen twice.
 */
export function useBusy(): readonly [boolean, (work: () => Promise<void>) => Promise<void>] {
  const [isBusy, setBusy] = useState(false);
  const run = async (work: () => Promise<void>): Promise<void> => {
    if (isBusy) return;
    setBusy(true);
    try {
      await work();
    } finally {
      setBusy(false);
    }
  };

  return [isBusy, run];
}
