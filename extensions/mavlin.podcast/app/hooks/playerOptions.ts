import { useMemo } from 'react';
import { isIos } from '@mavlin/core';
import { Capability, useProgressTracking, useSetupPlayerAndOptions, type AudioTrack, type PlayerOptions } from 'mavlin.audio';

const { Play, Pause, SeekTo, SkipToNext, SkipToPrevious, JumpForward, JumpBackward } = Capability;
const JUMPS = { backwardJumpInterval: 10, forwardJumpInterval: 30 };

const forEpisode: PlayerOptions = { ...JUMPS, capabilities: [Play, Pause, JumpForward, JumpBackward, SeekTo] };
// The lock screen of an iPhone has room for one pair.
const forPlaylist: PlayerOptions = { ...JUMPS, capabilities: [Play, Pause, SkipToNext, SkipToPrevious, SeekTo, ...(isIos ? [] : [JumpForward, JumpBackward])] };

/** Tells the player how a track of ours is played; gives where it was left. */
export function usePlayerOptions(track: AudioTrack | undefined, kind: 'episode' | 'playlist') {
  const { progressUpdateEventInterval, seekToInitialPosition } = useProgressTracking({ track });
  const updateOptions = useMemo(() => {
    const options = kind === 'episode' ? forEpisode : forPlaylist;
    return { ...options, compactCapabilities: options.capabilities, progressUpdateEventInterval };
  }, [kind, progressUpdateEventInterval]);
  useSetupPlayerAndOptions({ track, updateOptions });
  return { seekToInitialPosition };
}
