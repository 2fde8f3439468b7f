import type { AppDispatch } from '@mavlin/core';
import {
  AUDIO_SOURCE_TYPE,
  TrackPlayer,
  updateActiveSource,
  usePlaylistPlayer,
  type AudioSource,
  type AudioTrack,
} from 'mavlin.audio';
import { useDispatch } from 'react-redux';
import { usePlayerOptions } from './usePlayerOptions';

export interface AudioPlaylist extends Pick<AudioSource, 'url' | 'title' | 'trackCount'> {
  tracks: readonly AudioTrack[];
  /**
   * Makes the function that loads the tracks after these. Called each time the playlist is started,
   * since the function remembers its position in the feed.
   */
  createLoadMore?: () => AudioSource['onLoadMoreQueue'];
  /** The id of the track to start with. By default it is the first one. */
  initialTrackId?: string;
}

/** The handler of the play button of a playlist, which resumes where the user stopped listening. */
export function usePodcastPlaylistPlayer({
  tracks,
  createLoadMore,
  initialTrackId,
  ...source
}: AudioPlaylist) {
  const dispatch = useDispatch<AppDispatch>();
  const index = Math.max(
    0,
    tracks.findIndex(({ id }) => id === initialTrackId),
  );
  const { seekToInitialPosition } = usePlayerOptions(tracks[index]);

  return usePlaylistPlayer({
    playlist: source,
    onFirstPlay: async () => {
      // `setQueue` activates the first track, which is then stored as the last one played. So
      // `index` and `seekToInitialPosition` must be those of the render in which the button was
      // pressed.
      dispatch(
        updateActiveSource({
          type: AUDIO_SOURCE_TYPE.PLAYLIST,
          showArtwork: true,
          onLoadMoreQueue: createLoadMore?.(),
          ...source,
        }),
      );
      await TrackPlayer.setQueue(tracks);
      if (index) await TrackPlayer.skip(index);
      await seekToInitialPosition();
    },
  });
}
