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
/** How long it waits before it asks again for tracks that could not be loaded. */
const RETRY_MS = 10_000;

/**
 * Notes where a playlist is, so that it goes on there, and fetches more of it in time, as often as a
 * bad network makes it try: whoever sleeps by it wakes when it ends. A single episode leaves no mark.
 */
export function PlaybackService(dispatch: AppDispatch, getState: () => AppState): void {
  const isOfPlaylist = (track: AudioTrack): boolean =>
    isPodcastTrack(track) && getActiveSource(getState())?.type === AUDIO_SOURCE_TYPE.PLAYLIST;

  let failedAt: number | undefined;

  const loadMore = async () => {
    failedAt = undefined;
    try {
      await extendQueue(getState);
    } catch {
      failedAt = Date.now();
    }
  };

  TrackPlayer.addEventListener(Event.PlaybackActiveTrackChanged, async ({ track }) => {
    if (!track || !isOfPlaylist(track)) return;
    dispatch(updateLastPlayed(track.playlistOrStreamUrl ?? '', track));
    const queue = TrackPlayer.getTracks();
    if (queue.slice(-NEAR_END).some(({ id }) => id === track.id)) await loadMore();
  });

  TrackPlayer.addEventListener(Event.PlaybackProgressUpdated, async (progress) => {
    const { track, position, duration } = progress;
    if (!isOfPlaylist(track)) return;
    if (position > TRIED_SECONDS) {
      dispatch(updateAudioTrackProgress(ext(), track.id, position, duration));
    }

    if (failedAt !== undefined && Date.now() - failedAt >= RETRY_MS) await loadMore();
  });
}
