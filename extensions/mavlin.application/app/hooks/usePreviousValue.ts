import { useEffect, useRef } from 'react';

/** The value of the previous render, or `initial` during the first one. */
export function usePreviousValue<T>(value: T, initial: T): T {
  const previous = useRef(initial);

  useEffect(() => {
    previous.current = value;
  }, [value]);

  // eslint-disable-next-line react-hooks/refs -- a state would re-render for nothing
  return previous.current;
}
