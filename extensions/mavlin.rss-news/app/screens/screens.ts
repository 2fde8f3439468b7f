import { proxyFeeds } from 'mavlin.rss';
import { ext, NEWS_COLLECTION_TAG, RSS_NEWS_SCHEMA } from '../ext';
import { getNewsFeed } from '../state';
import { articleScreens } from './articleScreens';

export const screens = articleScreens(
  ext,
  proxyFeeds(RSS_NEWS_SCHEMA, NEWS_COLLECTION_TAG, getNewsFeed),
  'featured',
);
