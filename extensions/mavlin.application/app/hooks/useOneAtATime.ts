import { useRef, useState } from 'react';

/**
 * Does one thing at a time: a second press on the same button does nothing. `run` rejects with what
 * has failed.
 */
export function useOneAtATime() {
  const [isRunning, setRunning] = useState(false);
  const isBusy = useRef(false);

  const run = async (action: () => Promise<unknown>): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(true);
    try {
      await action();
    } finally {
      isBusy.current = false;
      setRunning(false);
    }
  };

  return { isRunning, run };
}
