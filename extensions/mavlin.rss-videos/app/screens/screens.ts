import { feedScreens } from 'mavlin.rss';
import { ext } from '../ext';
import { getVideosFeed } from '../state';
import { VideoDetails } from './VideoDetails';
import { SmallVideosList, VideosList } from './VideosList';

const list = feedScreens(getVideosFeed);

export const screens = { VideosList: list(VideosList, ext('VideosList')), SmallVideosList: list(SmallVideosList, ext('SmallVideosList')), VideoDetails };
