import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from '../useIsInFront';

/**
 * A layer goes when another screen takes the place of the one that it belongs to, since it would
 * cover that: somebody presses "View" on a message, for one.
 */
export function useEndWithScreen(onDismiss: (() => void) | undefined): void {
  const isInFront = useIsInFront();
  const dismiss = useEffectEvent(() => onDismiss?.());

  useEffect(() => {
    if (!isInFront) dismiss();
  }, [isInFront]);
}
