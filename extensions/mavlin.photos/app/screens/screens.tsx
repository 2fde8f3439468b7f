import { contentList, type ShownList } from 'mavlin.cms';
import { rowViewOf } from 'mavlin.layouts';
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

/** How the photos of a list stand together. */
interface PhotosLayout {
  /** Else the screen setting `listType` says which. */
  Row?: typeof LargeListPhotoView;
  columns?: number;
}

/** Over the whole screen, with all others of the list beside it. */
const openPhoto = (photo: GalleryPhoto, { items: photos }: ShownList<GalleryPhoto>): void => {
  openInModal(ext('PhotoDetailsScreen'), { photo, photos });
};

/** The photos of a shortcut's categories. */
const list = (styleName: string, { Row, columns }: PhotosLayout = {}) =>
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
      const View = Row ?? rowViewOf(photoRows, settings.listType);
      return <View photo={photo} onPress={onPress} />;
    },
  });

const rows = list('PhotosScreen');

/**
 * The configuration chooses among these names. Several of them mean one screen, to which it gives
 * different settings.
 */
export const screens = {
  PhotosScreen: rows,
  PhotosCompactList: rows,
  PhotosMediumList: rows,
  PhotosLargeList: rows,
  PhotosTileList: rows,
  /** Three small squares in a row, without words. */
  CompactGridPhotosScreen: list('CompactGridPhotosScreen', {
    Row: CompactGridPhotoView,
    columns: 3,
  }),
  /** Two cards in a row. */
  FixedGridPhotosScreen: list('FixedGridPhotosScreen', {
    Row: FixedGridPhotoView,
    columns: 2,
  }),
  PhotoDetailsScreen,
};
