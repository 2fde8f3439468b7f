import type { ReactNode } from 'react';
import { rowViewOf } from 'mavlin.layouts';
import { photoRows } from '../components/photoViews';
import type { GalleryPhoto } from '../services/remapAndFilterPhotos';
import { PhotosBaseScreen } from './PhotosBaseScreen';

/** The photos in rows, as the screen setting `listType` says. */
export class PhotosScreen extends PhotosBaseScreen {
  override renderRow(photo: GalleryPhoto): ReactNode {
    const RowView = rowViewOf(photoRows, this.props.screenSettings.listType);
    return <RowView photo={photo} onPress={this.openDetailsScreen} />;
  }
}
