import type { AppState, Thunk } from '@mavlin/core';
import {
  getCollection,
  hasNext,
  type Resource,
  type ResourceDocument,
  type SuccessAction,
} from '@mavlin/vorsa-io';
import type { AudioTrack } from 'mavlin.audio';
import {
  getFeedMeta,
  loadFeed,
  loadNextFeedPage,
  type FeedLoadOptions,
  type RssItem,
} from 'mavlin.rss';
import { DEFAULT_PAGE_LIMIT, EPISODES_COLLECTION_TAG, RSS_PODCAST_SCHEMA } from '../constants';
import { ext } from '../ext';
import { mapEpisodeToTrack } from '../services/episode';
import { getDownloadedEpisodes } from './downloads';

export const getEpisodesFeed = (state: AppState, feedUrl = ''): readonly RssItem[] =>
  getCollection<RssItem>(state[ext()].latestEpisodes[feedUrl], state, RSS_PODCAST_SCHEMA);

export const fetchEpisodesFeed = (
  shortcutId: string,
  options: FeedLoadOptions = { pageLimit: DEFAULT_PAGE_LIMIT },
  tag = EPISODES_COLLECTION_TAG,
) => loadFeed(RSS_PODCAST_SCHEMA, tag, shortcutId, options);

const idsOf = (answer: SuccessAction<ResourceDocument> | undefined): readonly string[] => {
  const data = answer?.payload?.data;
  return Array.isArray(data) ? (data as Resource[]).map(({ id }) => id) : [];
};

/** Loads a part of a feed, or looks for one episode by its id; what fails gives none. */
export const loadEpisodes =
  (shortcutId: string, options: FeedLoadOptions, tag: string): Thunk<Promise<readonly RssItem[]>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(fetchEpisodesFeed(shortcutId, options, tag)).catch(
      () => undefined,
    );
    return getCollection<RssItem>(idsOf(answer), getState(), RSS_PODCAST_SCHEMA);
  };

/**
 * The tracks that follow those which the feed's list holds at this moment, whoever has loaded them.
 */
export const loadMoreTracks =
  (feedUrl: string): Thunk<Promise<readonly AudioTrack[]>> =>
  async (dispatch, getState) => {
    const held = getEpisodesFeed(getState(), feedUrl);
    if (!hasNext(held)) return [];
    const answer = await dispatch(loadNextFeedPage(held));
    const state = getState();
    const { imageUrl } = getFeedMeta(getEpisodesFeed(state, feedUrl));

    return getCollection<RssItem>(idsOf(answer), state, RSS_PODCAST_SCHEMA).map((episode) =>
      mapEpisodeToTrack(episode, feedUrl, imageUrl, getDownloadedEpisodes(state)),
    );
  };
