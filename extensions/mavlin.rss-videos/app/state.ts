import type { AppState } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { getCollection, type Collection, type Storage } from '@mavlin/vorsa-io';
import { feedItems, rssFeed, type RssItem } from 'mavlin.rss';
import { ext, RSS_VIDEOS_SCHEMA, VIDEOS_COLLECTION_TAG } from './ext';

export interface RssVideosState {
  videos: Storage;
  /** By feed URL. */
  allVideos: Readonly<Record<string, Collection>>;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.rss-videos': RssVideosState;
  }
}

export const reducer = combineReducers<RssVideosState>({
  videos: feedItems(RSS_VIDEOS_SCHEMA),
  allVideos: rssFeed(RSS_VIDEOS_SCHEMA, VIDEOS_COLLECTION_TAG),
});

export const getVideosFeed = (state: AppState, feedUrl = ''): readonly RssItem[] =>
  getCollection<RssItem>(state[ext()].allVideos[feedUrl], state, RSS_VIDEOS_SCHEMA);
