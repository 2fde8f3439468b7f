import { useMemo } from 'react';
import { isIos } from '@mavlin/core';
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

const FOR_EPISODE = [Play, Pause, JumpForward, JumpBackward, SeekTo];

// The lock screen of an iPhone has room for one pair.
const FOR_PLAYLIST = [
  Play,
  Pause,
  SkipToNext,
  SkipToPrevious,
  SeekTo,
  ...(isIos ? [] : [JumpForward, JumpBackward]),
];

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
