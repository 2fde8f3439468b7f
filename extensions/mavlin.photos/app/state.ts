import { combineReducers } from '@mavlin/reducers';
import { storage, type Collection, type Storage } from '@mavlin/vorsa-io';
import { cmsCollection } from 'mavlin.cms';
import { ext } from './ext';

export const PHOTOS_SCHEMA = ext('Photos');

export interface PhotosState {
  photos: Storage;
  /** The lists, by `listKey`. */
  allPhotos: Readonly<Record<string, Collection>>;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.photos': PhotosState;
  }
}

export const reducer = combineReducers<PhotosState>({
  photos: storage(PHOTOS_SCHEMA),
  allPhotos: cmsCollection(PHOTOS_SCHEMA),
});
