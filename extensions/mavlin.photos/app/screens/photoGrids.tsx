import type { ReactNode } from 'react';
import { CompactGridPhotoView, FixedGridPhotoView } from '../components/photoViews';
import type { GalleryPhoto } from '../services/remapAndFilterPhotos';
import { PhotosBaseScreen } from './PhotosBaseScreen';

/** Three small squares in a row, without words. */
export class CompactGridPhotosScreen extends PhotosBaseScreen {
  override getListProps() {
    return { columns: 3 };
  }

  override renderRow(photo: GalleryPhoto): ReactNode {
    return <CompactGridPhotoView photo={photo} onPress={this.openDetailsScreen} />;
  }
}

/** Two cards in a row. */
export class FixedGridPhotosScreen extends PhotosBaseScreen {
  override getListProps() {
    return { columns: 2 };
  }

  override renderRow(photo: GalleryPhoto): ReactNode {
    return <FixedGridPhotoView photo={photo} onPress={this.openDetailsScreen} />;
  }
}
