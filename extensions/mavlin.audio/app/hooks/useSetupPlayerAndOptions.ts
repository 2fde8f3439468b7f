import { useEffect } from 'react';
import { State, type AudioTrack, type PlayerOptions } from '../player';
import { SetupService } from '../services/SetupService';
import { useTrackState } from './useTrackState';

/** Gets the player ready, and gives it these options whenever this track is about to play. Pass the same record each time. */
export function useSetupPlayerAndOptions({ track, updateOptions }: { track?: AudioTrack; updateOptions?: PlayerOptions } = {}): void {
  const { isActive, playing, playback: { state } } = useTrackState({ track });
  const isDue = isActive && (playing || state === State.Ready);
  useEffect(() => { void SetupService.register(); }, []);
  useEffect(() => { if (isDue && updateOptions) void SetupService.updateOptions(updateOptions); }, [isDue, updateOptions]);
}
