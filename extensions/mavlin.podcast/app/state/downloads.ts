import type { AppState, Thunk, UnknownAction } from '@mavlin/core';
import { files } from '@mavlin/device';
import { TrackPlayer } from 'mavlin.audio';
import { getLeadAttachment, type RssItem } from 'mavlin.rss';
import { getEpisodeTrackId } from '../constants';
import { ext } from '../ext';

/** An episode that is kept on the device, or on its way there. */
export interface DownloadedEpisode {
  id: string;
  downloadInProgress: boolean;
  fileName?: string;
  /** Older versions saved where the file lay. */
  path?: string;
}

const SET_DOWNLOAD_IN_PROGRESS = ext('SET_DOWNLOAD_IN_PROGRESS');
const DOWNLOADED_EPISODE_ADDED = ext('DOWNLOADED_EPISODE_ADDED');
const DOWNLOADED_EPISODE_REMOVED = ext('DOWNLOADED_EPISODE_REMOVED');

const setDownloadInProgress = (id: string) => ({ type: SET_DOWNLOAD_IN_PROGRESS, payload: { id } });

const addDownloadedEpisode = (id: string, fileName: string) => ({
  type: DOWNLOADED_EPISODE_ADDED,
  payload: { id, fileName },
});

const removeDownloadedEpisode = (id: string) => ({
  type: DOWNLOADED_EPISODE_REMOVED,
  payload: { id },
});

type Downloads = readonly DownloadedEpisode[];

export function downloadedEpisodes(state: Downloads = [], action: UnknownAction): Downloads {
  const { id, fileName } = (action['payload'] ?? {}) as { id: string; fileName: string };
  const others = () => state.filter((episode) => episode.id !== id);
  switch (action.type) {
    case SET_DOWNLOAD_IN_PROGRESS:
      return [...others(), { id, downloadInProgress: true }];
    case DOWNLOADED_EPISODE_ADDED:
      return [...others(), { id, downloadInProgress: false, fileName }];
    case DOWNLOADED_EPISODE_REMOVED:
      return others();
    default:
      return state;
  }
}

export const getDownloadedEpisodes = (state: AppState): Downloads =>
  state[ext()].downloadedEpisodes;

export const getDownloadedEpisode = (state: AppState, id: string): DownloadedEpisode | undefined =>
  getDownloadedEpisodes(state).find((episode) => episode.id === id);

/** Whether the episode is there in the end. One that is on its way is not fetched twice. */
export const downloadEpisode =
  (episode: RssItem): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const address = getLeadAttachment(episode, 'audio')?.src;
    if (!address || getDownloadedEpisode(getState(), episode.id)) return false;
    dispatch(setDownloadInProgress(episode.id));
    try {
      const fileName = await files.download(address, 'mp3');
      dispatch(addDownloadedEpisode(episode.id, fileName));
      TrackPlayer.relocate(getEpisodeTrackId(episode.id), files.addressOf(fileName));
      return true;
    } catch (error) {
      console.warn('Failed to download podcast episode:', error);
      dispatch(removeDownloadedEpisode(episode.id));
      return false;
    }
  };

/** Whether the file is gone. If it can't be deleted the episode stays as it is. */
export const deleteEpisode =
  (episode: RssItem): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { id } = episode;
    const { fileName } = getDownloadedEpisode(getState(), id) ?? {};
    try {
      if (fileName) await files.remove(fileName);
      dispatch(removeDownloadedEpisode(id));
      // It may still have its turn in what plays.
      TrackPlayer.relocate(getEpisodeTrackId(id), getLeadAttachment(episode, 'audio')?.src ?? '');
      return true;
    } catch (error) {
      console.warn('Error removing downloaded episode:', error);
      return false;
    }
  };

/**
 * For the start: a file may have gone since the last one, or lie where an older version has kept
 * it. Without its file an episode is played from the network again.
 */
export const takeOverDownloads = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  for (const { id, fileName, path } of getDownloadedEpisodes(getState())) {
    const saved = fileName ?? path;
    if (!saved) continue;
    const name = await files.takeOver(saved).catch((error: unknown) => {
      console.warn('A downloaded episode could not be taken over.', error);
      return undefined;
    });

    if (!name) dispatch(removeDownloadedEpisode(id));
    else if (name !== fileName) dispatch(addDownloadedEpisode(id, name));
  }
};
