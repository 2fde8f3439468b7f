import { feedScreens } from 'mavlin.rss';
import { ext } from '../ext';
import { getPhotosFeed } from '../state';
import { PhotoDetails } from './PhotoDetails';
import { PhotosGrid, PhotosList } from './PhotosList';

const list = feedScreens(getPhotosFeed);

export const screens = {
  PhotosGrid: list(PhotosGrid, ext('PhotosGrid')),
  PhotosList: list(PhotosList, ext('PhotosList')),
  PhotoDetails,
};
