import type { AppDispatch, AppState } from '@mavlin/core';
import {
  AUDIO_SOURCE_TYPE,
  Event,
  extendQueue,
  getActiveSource,
  TrackPlayer,
  updateAudioTrackProgress,
  type AudioTrack,
} from 'mavlin.audio';
import { isPodcastTrack } from '../constants';
import { ext } from '../ext';
import { updateLastPlayed } from '../state';

/** What is played by mistake, or just tried, leaves no mark. */
const TRIED_SECONDS = 2;
const NEAR_END = 2;

/**
 * Notes where a playlist is, so that it goes on there, and fetches more of it in time. A single
 * episode leaves no mark.
 */
export function PlaybackService(dispatch: AppDispatch, getState: () => AppState): void {
  const isOfPlaylist = (track: AudioTrack): boolean =>
    isPodcastTrack(track) && getActiveSource(getState())?.type === AUDIO_SOURCE_TYPE.PLAYLIST;

  TrackPlayer.addEventListener(Event.PlaybackActiveTrackChanged, async ({ track }) => {
    if (!track || !isOfPlaylist(track)) return;
    dispatch(updateLastPlayed(track.playlistOrStreamUrl ?? '', track));
    const queue = TrackPlayer.getTracks();
    if (queue.slice(-NEAR_END).some(({ id }) => id === track.id)) await extendQueue(getState);
  });

  TrackPlayer.addEventListener(Event.PlaybackProgressUpdated, ({ track, position, duration }) => {
    if (position > TRIED_SECONDS && isOfPlaylist(track)) {
      dispatch(updateAudioTrackProgress(ext(), track.id, position, duration));
    }
  });
}
