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

/** The play button of one episode. */
export function usePodcastEpisodePlayer({ track, title }: { track: AudioTrack; title?: string }) {
  const dispatch = useDispatch<AppDispatch>();
  const source = useSelector(getActiveSource);
  const activeTrack = useActiveTrack();
  usePlayerOptions(track);
  // It may play already as one of a list, or from the web while it has come to the device.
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
