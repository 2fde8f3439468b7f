import { State, useActiveTrack, useIsPlaying, usePlaybackState, type AudioTrack } from '../player';

/**
 * How the player stands towards a track. Without a track, and with nothing loaded, it counts as
 * active.
 */
export function useTrackState({ track }: { track?: AudioTrack } = {}) {
  const playback = usePlaybackState();
  const activeTrack = useActiveTrack();
  const { playing, bufferingDuringPlay } = useIsPlaying();
  const isActive = activeTrack?.id === track?.id;
  return {
    playback,
    playing,
    isActive,
    isActiveAndPlaying: isActive && playing,
    isLoadingOrBuffering:
      isActive &&
      (playback.state === State.Loading ||
        (playback.state === State.Buffering && !bufferingDuringPlay)),
  };
}
