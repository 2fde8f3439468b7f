import { connectStyle } from '@mavlin/theme';
import { CmsListScreen } from 'mavlin.cms';
import { FavoritesListScreen } from 'mavlin.favorites';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { getLatestVideos, VIDEOS_SCHEMA, type VideoItem } from '../state';
import { MyVideosCompactList, MyVideosList, VideosCompactList, VideosList } from './lists';
import { VideoDetails } from './VideoDetails';

const connectList = connect(
  CmsListScreen.createMapStateToProps<VideoItem>(getLatestVideos),
  CmsListScreen.createMapDispatchToProps(),
);

const connectFavorites = connect(
  FavoritesListScreen.createMapStateToProps<VideoItem>(VIDEOS_SCHEMA),
  FavoritesListScreen.createMapDispatchToProps(),
);

/** The configuration chooses among these names. Whether a video can be shared, its settings say. */
export const screens = {
  VideosList: connectList(connectStyle(ext('VideosList'))(VideosList)),
  VideosCompactList: connectList(connectStyle(ext('VideosCompact'))(VideosCompactList)),
  MyVideosList: connectFavorites(connectStyle(ext('MyVideosList'))(MyVideosList)),
  MyVideosCompactList: connectFavorites(
    connectStyle(ext('MyVideosCompactList'))(MyVideosCompactList),
  ),
  VideoDetails,
  VideoDetailsWithoutShare: VideoDetails,
};
