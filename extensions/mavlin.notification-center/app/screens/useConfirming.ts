import { useState } from 'react';
import { isEqual } from '@mavlin/vorsa-io';
import { useGoBack, useUnsavedChanges } from 'mavlin.navigation';

/**
 * For a screen whose changes count once they are confirmed: it asks before they are lost. What it
 * returns goes back after they have been confirmed.
 */
export function useConfirming(chosen: unknown, saved: unknown): () => void {
  const goBack = useGoBack();
  const [isConfirmed, setConfirmed] = useState(false);
  useUnsavedChanges(!isConfirmed && !isEqual(chosen, saved));

  return () => {
    setConfirmed(true);
    // It waits for the next render: by then nobody asks any more.
    goBack();
  };
}
