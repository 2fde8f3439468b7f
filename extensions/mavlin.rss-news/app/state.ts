import type { AppState } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { getCollection, type Collection, type Storage } from '@mavlin/vorsa-io';
import { feedItems, rssFeed, type RssItem } from 'mavlin.rss';
import { ext, NEWS_COLLECTION_TAG, RSS_NEWS_SCHEMA } from './ext';

export interface RssNewsState {
  news: Storage;
  /** By feed URL. */
  latestNews: Readonly<Record<string, Collection>>;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.rss-news': RssNewsState;
  }
}

export const reducer = combineReducers<RssNewsState>({
  news: feedItems(RSS_NEWS_SCHEMA),
  latestNews: rssFeed(RSS_NEWS_SCHEMA, NEWS_COLLECTION_TAG),
});

export const getNewsFeed = (state: AppState, feedUrl = ''): readonly RssItem[] =>
  getCollection<RssItem>(state[ext()].latestNews[feedUrl], state, RSS_NEWS_SCHEMA);
