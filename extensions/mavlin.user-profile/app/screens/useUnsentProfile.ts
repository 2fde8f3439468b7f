import { useEffect, useRef, useState } from 'react';
import type { Values } from '../fields/values';

/** By the id of the member who has written it. */
const unsent = new Map<string, Values>();

/**
 * A form that could not be sent once she had left it. What she wrote stands there again the next
 * time, as long as the app runs.
 */
export function useUnsentProfile(userId = '') {
  const [unsentValues] = useState(() => unsent.get(userId));
  const hasLeft = useRef(false);

  useEffect(() => {
    // From here on it is in her hands, also to be discarded.
    unsent.delete(userId);
    hasLeft.current = false;

    return () => {
      hasLeft.current = true;
    };
  }, [userId]);

  return {
    unsentValues,
    /** For what could not be sent. As long as she is there, it still stands in its fields. */
    rescue: (values: Values) => {
      if (hasLeft.current) unsent.set(userId, values);
    },
  };
}
