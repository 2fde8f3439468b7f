import { createExt } from '@mavlin/core';

export const ext = createExt('mavlin.rss-videos');

export const RSS_VIDEOS_SCHEMA = 'mavlin.proxy.videos';
export const VIDEOS_COLLECTION_TAG = 'allVideos';
export const VIDEO_DETAILS_SCREEN = ext('VideoDetails');
export const VIDEOS_LIST_SCREEN = ext('VideosList');
