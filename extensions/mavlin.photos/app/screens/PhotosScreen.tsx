import type { ReactNode } from 'react';
import { CompactListPhotoView, rowViewOf } from '../components/photoViews';
import type { GalleryPhoto } from '../services/remapAndFilterPhotos';
import { PhotosBaseScreen } from './PhotosBaseScreen';

/** The photos in rows, as the screen setting `listType` says. */
export class PhotosScreen extends PhotosBaseScreen {
  override componentDidMount(): void {
    super.componentDidMount();
    const { listType } = this.props.screenSettings;
    if (!rowViewOf(listType)) console.warn(`List item not registered for layout ${listType}`);
  }

  override renderRow(photo: GalleryPhoto): ReactNode {
    const RowView = rowViewOf(this.props.screenSettings.listType) ?? CompactListPhotoView;
    return <RowView photo={photo} onPress={this.openDetailsScreen} />;
  }
}
