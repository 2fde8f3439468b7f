import { useState } from 'react';
import { isEqual } from '@mavlin/vorsa-io';
import { useGoBack, useUnsavedChanges } from 'mavlin.navigation';

/**
 * For a screen whose changes have to be confirmed: warns the user who leaves it without confirming
 * them. Returns a function that leaves the screen without the warning.
 */
export function useConfirming(chosen: unknown, saved: unknown): () => void {
  const goBack = useGoBack();
  const [isConfirmed, setConfirmed] = useState(false);
  useUnsavedChanges(!isConfirmed && !isEqual(chosen, saved));

  return () => {
    setConfirmed(true);
    // `goBack` waits for the next render, when the warning is off.
    goBack();
  };
}
