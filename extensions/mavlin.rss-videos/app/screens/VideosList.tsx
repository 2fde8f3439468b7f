import type { ReactNode } from 'react';
import { Icon } from '@mavlin/ui';
import { fromNow } from 'mavlin.i18n';
import { CompactListItem, imageSource, LargeListItem } from 'mavlin.layouts';
import { navigateTo } from 'mavlin.navigation';
import { getLeadAttachment, RssListScreen, type RssItem, type RssListScreenProps } from 'mavlin.rss';
import { RSS_VIDEOS_SCHEMA, VIDEO_DETAILS_SCREEN, VIDEOS_COLLECTION_TAG } from '../ext';

const openVideo = ({ id, title }: RssItem): void => { navigateTo(VIDEO_DETAILS_SCREEN, { id, analyticsPayload: { itemId: id, itemName: title } }); };

const rowOf = (video: RssItem) => ({
  item: video,
  title: video.title ?? '',
  imageSource: imageSource(getLeadAttachment(video, 'video')?.thumbnailUrl),
  subtitle: fromNow(video.timeUpdated),
  onPress: openVideo,
});

/** The videos of one feed, each with a wide picture. */
export class VideosList extends RssListScreen {
  constructor(props: RssListScreenProps) {
    super(props);
    this.state = { ...this.state, schema: RSS_VIDEOS_SCHEMA, tag: VIDEOS_COLLECTION_TAG };
  }

  override renderRow(video: RssItem): ReactNode {
    return <LargeListItem {...rowOf(video)} hasOverlay overlayStyleName="rounded-small" renderOverlayChild={() => <Icon name="play" />} />;
  }
}

export class SmallVideosList extends VideosList {
  override renderRow(video: RssItem): ReactNode {
    return <CompactListItem {...rowOf(video)} />;
  }
}
