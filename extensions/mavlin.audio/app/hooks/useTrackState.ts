import { State, useActiveTrack, useIsPlaying, usePlaybackState, type AudioTrack } from '../player';

/**
 * The state of the player, and whether `track` is the active one. This is also true when there is
 * neither a `track` nor an active one.
 */
export function useTrackState({ track }: { track?: AudioTrack } = {}) {
  const playback = usePlaybackState();
  const activeTrack = useActiveTrack();
  const { playing, bufferingDuringPlay } = useIsPlaying();
  const isActive = activeTrack?.id === track?.id;
  const isBufferingAtStart = playback.state === State.Buffering && !bufferingDuringPlay;

  return {
    playback,
    playing,
    isActive,
    isActiveAndPlaying: isActive && playing,
    isLoadingOrBuffering: isActive && (playback.state === State.Loading || isBufferingAtStart),
  };
}
