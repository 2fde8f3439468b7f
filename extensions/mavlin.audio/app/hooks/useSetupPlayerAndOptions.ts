import { useEffect } from 'react';
import type { AudioTrack, PlayerOptions } from '../player';
import { SetupService } from '../services/SetupService';
import { useTrackState } from './useTrackState';

/**
 * Sets up the player, and updates its options when `track` becomes the active one. `updateOptions`
 * must keep its identity between renders.
 */
export function useSetupPlayerAndOptions({
  track,
  updateOptions,
}: { track?: AudioTrack; updateOptions?: PlayerOptions } = {}): void {
  const { isActive } = useTrackState({ track });

  useEffect(() => {
    void SetupService.register();
  }, []);

  useEffect(() => {
    if (isActive && updateOptions) void SetupService.updateOptions(updateOptions);
  }, [isActive, updateOptions]);
}
