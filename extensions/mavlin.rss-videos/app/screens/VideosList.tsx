import type { ReactNode } from 'react';
import { navigateTo } from 'mavlin.navigation';
import { RssListScreen, type RssItem, type RssListScreenProps } from 'mavlin.rss';
import { LargeVideoView, SmallVideoView } from '../components/videoViews';
import { RSS_VIDEOS_SCHEMA, VIDEOS_COLLECTION_TAG } from '../ext';

/** The videos of one feed, each with a wide picture. */
export class VideosList extends RssListScreen {
  constructor(props: RssListScreenProps) {
    super(props);
    this.state = { ...this.state, schema: RSS_VIDEOS_SCHEMA, tag: VIDEOS_COLLECTION_TAG };
  }

  openVideo(video: RssItem): void {
    const { id, title } = video;
    navigateTo(this.props.detailsScreen ?? '', {
      id,
      video,
      analyticsPayload: { itemId: id, itemName: title },
    });
  }

  override renderRow(video: RssItem): ReactNode {
    return <LargeVideoView video={video} onPress={this.openVideo} />;
  }
}

export class SmallVideosList extends VideosList {
  override renderRow(video: RssItem): ReactNode {
    return <SmallVideoView video={video} onPress={this.openVideo} />;
  }
}
