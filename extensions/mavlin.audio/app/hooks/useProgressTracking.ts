import type { AppState } from '@mavlin/core';
import { shallowEqual, useSelector } from 'react-redux';
import { TrackPlayer, useActiveTrack, useProgress, type AudioTrack } from '../player';
import { calculateProgressInterval } from '../services/calculateProgressInterval';
import { getAudioTrackProgress } from '../state';

/**
 * The position in a track (the active one if none is given): the current one while it is active,
 * else the saved one. Saving it is up to the `PlaybackService` of the extension that plays the
 * track.
 */
export function useProgressTracking({ track: given }: { track?: AudioTrack } = {}) {
  const activeTrack = useActiveTrack();
  const player = useProgress();
  const track = given ?? activeTrack;
  const isActive = activeTrack?.id === track?.id;
  const { position: savedPosition = 0, duration: savedDuration = 0 } = useSelector(
    (state: AppState) => getAudioTrackProgress(state, track?.extensionCanonicalName, track?.id),
    shallowEqual,
  );

  const interval = calculateProgressInterval(savedDuration);
  // The position is saved once per interval, so the last one may be that much before the end.
  const isFinished = savedDuration > 0 && savedPosition + interval >= savedDuration;

  return {
    position: isActive ? player.position : savedPosition,
    duration: (isActive && player.duration) || savedDuration,
    progressUpdateEventInterval: interval,
    /** Seeks to the saved position, or to the beginning of a track that was heard to its end. */
    seekToInitialPosition: () => TrackPlayer.seekTo(isFinished ? 0 : savedPosition),
  };
}
