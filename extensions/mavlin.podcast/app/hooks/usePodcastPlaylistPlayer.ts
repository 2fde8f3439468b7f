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
  /** Gives what loads the tracks that follow these, for one time that the list is played. */
  followTracks?: () => AudioSource['onLoadMoreQueue'];
  /** The id of the track with which it goes on. */
  initialTrackId?: string;
}

/** The play button of many episodes: they go on where they were left. */
export function usePodcastPlaylistPlayer({
  tracks,
  followTracks,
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
      // The queue's first track counts as played for a moment, which would change what follows
      // here: so all of it is fixed by now.
      dispatch(
        updateActiveSource({
          type: AUDIO_SOURCE_TYPE.PLAYLIST,
          showArtwork: true,
          onLoadMoreQueue: followTracks?.(),
          ...source,
        }),
      );
      await TrackPlayer.setQueue(tracks);
      if (index) await TrackPlayer.skip(index);
      await seekToInitialPosition();
    },
  });
}
