import { useRef, useState } from 'react';

/**
 * Runs one action at a time, so that a second press on a button does nothing. `run` rejects when
 * the action does.
 */
export function useOneAtATime() {
  const [isRunning, setRunning] = useState(false);
  // A ref, since the second press may come before the next render.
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
