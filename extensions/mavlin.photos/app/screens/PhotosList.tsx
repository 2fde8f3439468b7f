import type { ReactNode } from 'react';
import type { ListViewProps } from '@mavlin/ui';
import { CmsListScreen, type CmsListScreenProps } from 'mavlin.cms';
import { rowViewOf } from 'mavlin.layouts';
import { openInModal } from 'mavlin.navigation';
import { LargeListPhotoView, photoRows } from '../components/photoViews';
import { ext } from '../ext';
import type { GalleryPhoto } from '../services/remapAndFilterPhotos';
import { PHOTOS_SCHEMA } from '../state';

/** How the photos of a list stand together. */
export interface PhotosLayout {
  /** Else the screen setting `listType` says which. */
  Row?: typeof LargeListPhotoView;
  columns?: number;
}

/**
 * The photos of a shortcut's categories. It is a class since it shows something else than the items
 * that it loads: `data` holds what the gallery can show of them.
 */
export class PhotosList extends CmsListScreen<
  GalleryPhoto,
  CmsListScreenProps<GalleryPhoto> & PhotosLayout
> {
  constructor(props: CmsListScreenProps<GalleryPhoto>) {
    super(props);
    this.state = { ...this.state, schema: PHOTOS_SCHEMA };
  }

  /** Over the whole screen, with all others of the list beside it. */
  openPhoto(photo: GalleryPhoto): void {
    openInModal(ext('PhotoDetailsScreen'), { photo, photos: this.props.data });
  }

  override getListProps(): Partial<ListViewProps<GalleryPhoto>> {
    return { columns: this.props.columns };
  }

  override renderFeaturedItem(photo: GalleryPhoto): ReactNode {
    return <LargeListPhotoView photo={photo} onPress={this.openPhoto} />;
  }

  override renderRow(photo: GalleryPhoto): ReactNode {
    const { Row = rowViewOf(photoRows, this.props.screenSettings.listType) } = this.props;
    return <Row photo={photo} onPress={this.openPhoto} />;
  }
}
