import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from '../useIsInFront';

/**
 * Dismisses a layer when its screen is no longer in front. The layer would otherwise cover the new
 * screen, such as the one that a press on a notification opens.
 */
export function useDismissWithScreen(onDismiss: (() => void) | undefined): void {
  const isInFront = useIsInFront();
  const dismiss = useEffectEvent(() => onDismiss?.());

  useEffect(() => {
    if (!isInFront) dismiss();
  }, [isInFront]);
}
