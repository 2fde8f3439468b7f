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

// Only the browser uses these: phones have a fixed set of controls.
const EPISODE_CAPABILITIES = [Play, Pause, JumpForward, JumpBackward, SeekTo];
const PLAYLIST_CAPABILITIES = [...EPISODE_CAPABILITIES, SkipToNext, SkipToPrevious];

/**
 * Sets the options of the player for a podcast track. Returns a function that seeks to where the
 * user stopped listening.
 */
export function usePlayerOptions(track: AudioTrack | undefined) {
  const { progressUpdateEventInterval, seekToInitialPosition } = useProgressTracking({ track });
  const isPlaylist = useSelector(getActiveSource)?.type === AUDIO_SOURCE_TYPE.PLAYLIST;
  const updateOptions = useMemo(
    () => ({
      ...JUMPS,
      capabilities: isPlaylist ? PLAYLIST_CAPABILITIES : EPISODE_CAPABILITIES,
      progressUpdateEventInterval,
    }),
    [isPlaylist, progressUpdateEventInterval],
  );
  useSetupPlayerAndOptions({ track, updateOptions });

  return { seekToInitialPosition };
}
