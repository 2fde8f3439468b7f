import { feedScreens, plainFeedOperations } from 'mavlin.rss';
import { videoDetails } from 'mavlin.rss-videos';
import { ext } from '../ext';
import { findVideos } from '../services/findVideos';
import { getVideos, VIDEOS_SCHEMA } from '../state';
import { YoutubeSmallListScreen, YoutubeVideosScreen } from './YoutubeVideosScreen';

// A search hides videos on the phone only: the list stays as it was loaded.
const operations = {
  ...plainFeedOperations(VIDEOS_SCHEMA, findVideos),
  invalidateFeed: () => () => {},
};

const list = feedScreens(getVideos, {
  detailsScreen: ext('YoutubeVideoDetailsScreen'),
  operations,
});

export const screens = {
  YoutubeVideosScreen: list(YoutubeVideosScreen, ext('YoutubeVideosScreen')),
  YoutubeSmallListScreen: list(YoutubeSmallListScreen, ext('YoutubeSmallListScreen')),
  YoutubeVideoDetailsScreen: videoDetails(true),
};
