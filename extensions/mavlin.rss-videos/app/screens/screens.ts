import { feedScreens } from 'mavlin.rss';
import { ext, VIDEO_DETAILS_SCREEN } from '../ext';
import { getVideosFeed } from '../state';
import { videoDetails } from './VideoDetails';
import { SmallVideosList, VideosList } from './VideosList';

const list = feedScreens(getVideosFeed, { detailsScreen: VIDEO_DETAILS_SCREEN });

export const screens = {
  VideosList: list(VideosList, ext('VideosList')),
  VideosSmallList: list(SmallVideosList, ext('SmallVideosList')),
  VideoDetails: videoDetails(),
};
