import { useCallback, useEffect, useRef, useState } from 'react';
import { startBackgroundInterval } from '@mavlin/device';

/**
 * A countdown as [stop, start(milliseconds), remaining]. It continues below 0 until it is stopped.
 */
export function useTimer(
  interval = 60_000,
): [stop: () => void, start: (initial: number) => void, remaining: number | undefined] {
  const [remaining, setRemaining] = useState<number>();
  const cancel = useRef<() => void>(undefined);

  const stop = useCallback(() => {
    cancel.current?.();
    cancel.current = undefined;
    setRemaining(undefined);
  }, []);

  const start = useCallback(
    (initial: number) => {
      cancel.current?.();
      setRemaining(initial);

      cancel.current = startBackgroundInterval(() => {
        setRemaining((left) => (left === undefined ? left : left - interval));
      }, interval);
    },
    [interval],
  );

  useEffect(() => () => cancel.current?.(), []);

  return [stop, start, remaining];
}
