import { useEffect } from 'react';
import type { AudioTrack, PlayerOptions } from '../player';
import { SetupService } from '../services/SetupService';
import { useTrackState } from './useTrackState';

/**
 * Gets the player ready, and gives it these options as soon as this track is the active one. Pass
 * the same record each time.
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
