import type { ReactNode } from 'react';
import { CmsListScreen, type CmsListScreenProps } from 'mavlin.cms';
import { openInModal } from 'mavlin.navigation';
import { LargeListPhotoView } from '../components/photoViews';
import { ext } from '../ext';
import type { GalleryPhoto } from '../services/remapAndFilterPhotos';
import { PHOTOS_SCHEMA } from '../state';

/** The photos of a shortcut's categories. A subclass says how they are drawn. */
export class PhotosBaseScreen extends CmsListScreen<GalleryPhoto> {
  constructor(props: CmsListScreenProps<GalleryPhoto>) {
    super(props);
    this.state = { ...this.state, schema: PHOTOS_SCHEMA };
  }

  /** Over the whole screen, with all others of the list beside it. */
  openDetailsScreen(photo: GalleryPhoto): void {
    openInModal(ext('PhotoDetailsScreen'), { photo, photos: this.props.data });
  }

  override renderFeaturedItem(photo: GalleryPhoto): ReactNode {
    return <LargeListPhotoView photo={photo} onPress={this.openDetailsScreen} />;
  }
}
