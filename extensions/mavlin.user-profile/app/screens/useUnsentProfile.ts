import { useEffect, useRef, useState } from 'react';
import type { Values } from '../fields/values';

/** By the id of the user. */
const unsent = new Map<string, Values>();

/**
 * Keeps the values of a form whose submission has failed after the user had left the screen. The
 * form has them again when she next opens it, unless the app was closed.
 */
export function useUnsentProfile(userId = '') {
  const [unsentValues] = useState(() => unsent.get(userId));
  const hasLeft = useRef(false);

  useEffect(() => {
    // The values are in the form now, where she can also discard them.
    unsent.delete(userId);
    hasLeft.current = false;

    return () => {
      hasLeft.current = true;
    };
  }, [userId]);

  return {
    unsentValues,
    /** Does nothing while she is still on the screen, where the fields keep their values. */
    keepUnsent: (values: Values) => {
      if (hasLeft.current) unsent.set(userId, values);
    },
  };
}
