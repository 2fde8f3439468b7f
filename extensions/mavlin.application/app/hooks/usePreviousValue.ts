import { useEffect, useRef } from 'react';

/**
 * The value that the last change replaced, during the render that brings the change; `initial` at
 * first.
 */
export function usePreviousValue<T>(value: T, initial: T): T {
  const remembered = useRef(initial);

  useEffect(() => {
    remembered.current = value;
  }, [value]);

  // eslint-disable-next-line react-hooks/refs -- a state would re-render for nothing
  return remembered.current;
}
