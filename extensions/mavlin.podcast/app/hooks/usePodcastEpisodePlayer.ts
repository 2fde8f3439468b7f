import type { AppDispatch } from '@mavlin/core';
import {
  AUDIO_SOURCE_TYPE,
  getActiveSource,
  TrackPlayer,
  updateActiveSource,
  useActiveTrack,
  useTrackPlayer,
  useTrackState,
  type AudioTrack,
} from 'mavlin.audio';
import { useDispatch, useSelector } from 'react-redux';
import { usePlayerOptions } from './usePlayerOptions';

/** The state and the handler of the play button of a single episode. */
export function usePodcastEpisodePlayer({ track, title }: { track: AudioTrack; title?: string }) {
  const dispatch = useDispatch<AppDispatch>();
  const source = useSelector(getActiveSource);
  const activeTrack = useActiveTrack();
  usePlayerOptions(track);
  // Compares ids, not sources: the episode may already play as part of a playlist, or from another
  // URL since it was downloaded.
  const isActive = !!source && activeTrack?.id === track.id;

  const { onPlaybackButtonPress } = useTrackPlayer({
    track,
    isFirstPlay: !isActive,
    onFirstPlay: () => {
      dispatch(
        updateActiveSource({
          type: AUDIO_SOURCE_TYPE.TRACK,
          url: track.url,
          title,
          showArtwork: true,
        }),
      );

      return TrackPlayer.setQueue([track]);
    },
  });

  return { ...useTrackState({ track }), onPlaybackButtonPress };
}
