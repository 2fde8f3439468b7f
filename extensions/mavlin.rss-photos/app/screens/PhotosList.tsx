import type { ReactNode } from 'react';
import type { ListViewProps } from '@mavlin/ui';
import { openInModal } from 'mavlin.navigation';
import { CompactGridPhotoView, LargeListPhotoView, type GalleryPhoto } from 'mavlin.photos';
import { RssListScreen, type RssItem, type RssListScreenProps } from 'mavlin.rss';
import { PHOTO_DETAILS_SCREEN, PHOTOS_COLLECTION_TAG, RSS_PHOTOS_SCHEMA } from '../ext';
import { remapAndFilterPhotos } from '../state';

/** The pictures of one feed, one below the other. Its rows are photos, made of the feed's items. */
export class PhotosList extends RssListScreen {
  constructor(props: RssListScreenProps) {
    super(props);
    this.state = { ...this.state, schema: RSS_PHOTOS_SCHEMA, tag: PHOTOS_COLLECTION_TAG };
  }

  openDetailsScreen({ id, title }: GalleryPhoto): void {
    openInModal(PHOTO_DETAILS_SCREEN, {
      id,
      feedUrl: this.props.feedUrl,
      analyticsPayload: { itemId: id, itemName: title },
    });
  }

  override renderData(data: readonly RssItem[]): ReactNode {
    return super.renderData(remapAndFilterPhotos(data) as readonly RssItem[]);
  }

  override renderRow(photo: RssItem): ReactNode {
    return <LargeListPhotoView photo={photo as GalleryPhoto} onPress={this.openDetailsScreen} />;
  }
}

/** Three small squares in a row. */
export class PhotosGrid extends PhotosList {
  override getListProps(): Partial<ListViewProps<RssItem>> {
    return { columns: 3 };
  }

  override renderFeaturedItem(photo: RssItem): ReactNode {
    return super.renderRow(photo);
  }

  override renderRow(photo: RssItem): ReactNode {
    return <CompactGridPhotoView photo={photo as GalleryPhoto} onPress={this.openDetailsScreen} />;
  }
}
