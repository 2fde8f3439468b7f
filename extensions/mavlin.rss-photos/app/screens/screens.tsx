import { openInModal } from 'mavlin.navigation';
import { CompactGridPhotoView, LargeListPhotoView } from 'mavlin.photos';
import {
  feedScreens,
  proxyFeeds,
  type FeedRowProps,
  type RssItem,
  type ShownFeed,
} from 'mavlin.rss';
import { ext, PHOTO_DETAILS_SCREEN, PHOTOS_COLLECTION_TAG, RSS_PHOTOS_SCHEMA } from '../ext';
import { getPhotosFeed, hasPicture, toPhoto } from '../state';
import { PhotoDetails } from './PhotoDetails';

const LargePhoto = ({ item, onPress }: FeedRowProps) => (
  <LargeListPhotoView photo={toPhoto(item)} onPress={onPress} />
);

const SmallPhoto = ({ item, onPress }: FeedRowProps) => (
  <CompactGridPhotoView photo={toPhoto(item)} onPress={onPress} />
);

/** The photos that are listed stand over the whole screen, beginning with the pressed one. */
function openPhoto({ id, title }: RssItem, { items, feedUrl }: ShownFeed): void {
  openInModal(PHOTO_DETAILS_SCREEN, {
    id,
    items,
    feedUrl,
    analyticsPayload: { itemId: id, itemName: title },
  });
}

const list = feedScreens(proxyFeeds(RSS_PHOTOS_SCHEMA, PHOTOS_COLLECTION_TAG, getPhotosFeed));
const shared = { isListed: hasPicture, open: openPhoto };

export const screens = {
  PhotosGrid: list(ext('PhotosGrid'), {
    ...shared,
    Row: SmallPhoto,
    FeaturedRow: LargePhoto,
    columns: 3,
  }),
  PhotosList: list(ext('PhotosList'), { ...shared, Row: LargePhoto }),
  PhotoDetails,
};
