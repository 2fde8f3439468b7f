import { contentList, type ShownList } from 'mavlin.cms';
import { getRowView } from 'mavlin.layouts';
import { openInModal } from 'mavlin.navigation';
import {
  CompactGridPhotoView,
  FixedGridPhotoView,
  LargeListPhotoView,
  photoRows,
} from '../components/photoViews';
import { ext } from '../ext';
import { remapAndFilterPhotos, type GalleryPhoto } from '../services/remapAndFilterPhotos';
import { PHOTOS_SCHEMA } from '../state';
import { PhotoDetailsScreen } from './PhotoDetailsScreen';

interface PhotosLayout {
  /** By default it depends on the screen setting `listType`. */
  Row?: typeof LargeListPhotoView;
  columns?: number;
}

const openPhoto = (photo: GalleryPhoto, { items: photos }: ShownList<GalleryPhoto>): void => {
  openInModal(ext('PhotoDetailsScreen'), { photo, photos });
};

const createList = (styleName: string, { Row, columns }: PhotosLayout = {}) =>
  contentList(ext(styleName), {
    schema: PHOTOS_SCHEMA,
    lists: (state) => state[ext()].allPhotos,
    reshape: remapAndFilterPhotos,
    columns,
    open: openPhoto,
    renderFeaturedItem: (photo, { onPress }) => (
      <LargeListPhotoView photo={photo} onPress={onPress} />
    ),
    renderRow: (photo, { onPress, settings }) => {
      const View = Row ?? getRowView(photoRows, settings.listType);
      return <View photo={photo} onPress={onPress} />;
    },
  });

const list = createList('PhotosScreen');

/**
 * The configuration refers to all of these names. Several of them are the same screen, with
 * different settings.
 */
export const screens = {
  PhotosScreen: list,
  PhotosCompactList: list,
  PhotosMediumList: list,
  PhotosLargeList: list,
  PhotosTileList: list,
  CompactGridPhotosScreen: createList('CompactGridPhotosScreen', {
    Row: CompactGridPhotoView,
    columns: 3,
  }),
  FixedGridPhotosScreen: createList('FixedGridPhotosScreen', {
    Row: FixedGridPhotoView,
    columns: 2,
  }),
  PhotoDetailsScreen,
};
