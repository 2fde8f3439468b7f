import { proxyFeeds } from 'mavlin.rss';
import { ext, RSS_VIDEOS_SCHEMA, VIDEO_DETAILS_SCREEN, VIDEOS_COLLECTION_TAG } from '../ext';
import { getVideosFeed } from '../state';
import { VideoDetails } from './VideoDetails';
import { videoLists } from './videoLists';

const lists = videoLists(
  proxyFeeds(RSS_VIDEOS_SCHEMA, VIDEOS_COLLECTION_TAG, getVideosFeed),
  { large: ext('VideosList'), small: ext('SmallVideosList') },
  VIDEO_DETAILS_SCREEN,
);

export const screens = {
  VideosList: lists.large,
  VideosSmallList: lists.small,
  VideoDetails,
};
