import { useEffect } from 'react';
import type { AppDispatch, AppState } from '@mavlin/core';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { TrackPlayer, useActiveTrack, useProgress, type AudioTrack } from '../player';
import { calculateProgressInterval } from '../services/calculateProgressInterval';
import {
  AUDIO_SOURCE_TYPE,
  getActiveSource,
  getAudioTrackProgress,
  updateAudioTrackProgress,
} from '../state';
import { useTrackState } from './useTrackState';

/** Where a track is, or was left; the active one if none is given. */
export function useProgressTracking({ track: given }: { track?: AudioTrack } = {}) {
  const dispatch = useDispatch<AppDispatch>();
  const activeTrack = useActiveTrack();
  const track = given ?? activeTrack;
  const { isActive, isActiveAndPlaying } = useTrackState({ track });
  const player = useProgress();
  const isPlaylist = useSelector(getActiveSource)?.type === AUDIO_SOURCE_TYPE.PLAYLIST;
  const stored = useSelector(
    (state: AppState) => getAudioTrackProgress(state, track?.extensionCanonicalName, track?.id),
    shallowEqual,
  );

  // Its length decides how often the rest is noted, so it must be known from the first moment on.
  const isUnknown = isActiveAndPlaying && isPlaylist && player.duration > 0 && !stored.duration;

  useEffect(() => {
    if (isUnknown && track?.extensionCanonicalName) {
      dispatch(
        updateAudioTrackProgress(
          track.extensionCanonicalName,
          track.id,
          player.position,
          player.duration,
        ),
      );
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the first position is enough
  }, [isUnknown]);

  return {
    position: isActive ? player.position : (stored.position ?? 0),
    duration: stored.duration || player.duration,
    progressUpdateEventInterval: calculateProgressInterval(stored.duration ?? 0),
    seekToInitialPosition: () => TrackPlayer.seekTo(stored.position ?? 0),
  };
}
