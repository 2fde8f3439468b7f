import type { ReactNode } from 'react';
import { Icon } from '@mavlin/ui';
import { fromNow } from 'mavlin.i18n';
import { CompactListItem, imageSource, LargeListItem } from 'mavlin.layouts';
import { navigateTo } from 'mavlin.navigation';
import { getLeadAttachment, RssListScreen, type RssItem, type RssListScreenProps } from 'mavlin.rss';
import { RSS_VIDEOS_SCHEMA, VIDEOS_COLLECTION_TAG } from '../ext';

/** The videos of one feed, each with a wide picture. */
export class VideosList extends RssListScreen {
  constructor(props: RssListScreenProps) {
    super(props);
    this.state = { ...this.state, schema: RSS_VIDEOS_SCHEMA, tag: VIDEOS_COLLECTION_TAG };
  }

  openVideo(video: RssItem): void {
    const { id, title } = video;
    navigateTo(this.props.detailsScreen ?? '', { id, video, analyticsPayload: { itemId: id, itemName: title } });
  }

  protected getRow(video: RssItem) {
    return {
      item: video,
      title: video.title ?? '',
      imageSource: imageSource(getLeadAttachment(video, 'video')?.thumbnailUrl),
      subtitle: fromNow(video.timeCreated),
      onPress: this.openVideo,
    };
  }

  override renderRow(video: RssItem): ReactNode {
    return <LargeListItem {...this.getRow(video)} hasOverlay overlayStyleName="rounded-small" renderOverlayChild={() => <Icon name="play" />} />;
  }
}

export class SmallVideosList extends VideosList {
  override renderRow(video: RssItem): ReactNode {
    return <CompactListItem {...this.getRow(video)} />;
  }
}
