import { createExt } from '@mavlin/core';

export const ext = createExt('mavlin.rss-photos');

export const RSS_PHOTOS_SCHEMA = 'mavlin.proxy.photos';
export const PHOTOS_COLLECTION_TAG = 'allPhotos';
export const PHOTO_DETAILS_SCREEN = ext('PhotoDetails');
export const PHOTOS_LIST_SCREEN = ext('PhotosList');
