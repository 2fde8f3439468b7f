import { useMemo } from 'react';
import {
  AUDIO_SOURCE_TYPE,
  Capability,
  getActiveSource,
  useProgressTracking,
  useSetupPlayerAndOptions,
  type AudioTrack,
} from 'mavlin.audio';
import { useSelector } from 'react-redux';

const { Play, Pause, SeekTo, SkipToNext, SkipToPrevious, JumpForward, JumpBackward } = Capability;
const JUMPS = { backwardJumpInterval: 10, forwardJumpInterval: 30 };

// For the browser; a phone has buttons of its own.
const FOR_EPISODE = [Play, Pause, JumpForward, JumpBackward, SeekTo];
const FOR_PLAYLIST = [...FOR_EPISODE, SkipToNext, SkipToPrevious];

/**
 * Tells the player how a track of ours is played, by itself or as one of a list; gives where it was
 * left.
 */
export function usePlayerOptions(track: AudioTrack | undefined) {
  const { progressUpdateEventInterval, seekToInitialPosition } = useProgressTracking({ track });
  const isPlaylist = useSelector(getActiveSource)?.type === AUDIO_SOURCE_TYPE.PLAYLIST;
  const updateOptions = useMemo(
    () => ({
      ...JUMPS,
      capabilities: isPlaylist ? FOR_PLAYLIST : FOR_EPISODE,
      progressUpdateEventInterval,
    }),
    [isPlaylist, progressUpdateEventInterval],
  );
  useSetupPlayerAndOptions({ track, updateOptions });

  return { seekToInitialPosition };
}
