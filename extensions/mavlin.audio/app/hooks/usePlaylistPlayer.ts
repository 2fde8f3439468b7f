import { useSelector } from 'react-redux';
import { useActiveTrack } from '../player';
import { getActiveSource, type AudioSource } from '../state';
import { useTrackPlayer, type PlayerCallbacks } from './useTrackPlayer';

/** The play button of a whole playlist. */
export function usePlaylistPlayer({
  playlist,
  ...callbacks
}: PlayerCallbacks & { playlist: Pick<AudioSource, 'url'> }) {
  const isFirstPlay = useSelector(getActiveSource)?.url !== playlist.url;
  const { onPlaybackButtonPress, onSeekComplete } = useTrackPlayer({
    ...callbacks,
    track: useActiveTrack(),
    isFirstPlay,
  });

  return { onPlaybackButtonPress, onSeekComplete };
}
