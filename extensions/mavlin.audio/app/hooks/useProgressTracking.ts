import type { AppState } from '@mavlin/core';
import { shallowEqual, useSelector } from 'react-redux';
import { TrackPlayer, useActiveTrack, useProgress, type AudioTrack } from '../player';
import { calculateProgressInterval } from '../services/calculateProgressInterval';
import { getAudioTrackProgress } from '../state';

/**
 * Where a track is, or was left; the active one if none is given. The `PlaybackService` of the
 * extension that plays it notes that.
 */
export function useProgressTracking({ track: given }: { track?: AudioTrack } = {}) {
  const activeTrack = useActiveTrack();
  const player = useProgress();
  const track = given ?? activeTrack;
  const isActive = activeTrack?.id === track?.id;
  const { position: left = 0, duration: known = 0 } = useSelector(
    (state: AppState) => getAudioTrackProgress(state, track?.extensionCanonicalName, track?.id),
    shallowEqual,
  );

  const interval = calculateProgressInterval(known);
  // The last note is up to an interval older than the end.
  const isHeard = known > 0 && left + interval >= known;

  return {
    position: isActive ? player.position : left,
    duration: (isActive && player.duration) || known,
    progressUpdateEventInterval: interval,
    /** What has been heard to its end begins anew. */
    seekToInitialPosition: () => TrackPlayer.seekTo(isHeard ? 0 : left),
  };
}
