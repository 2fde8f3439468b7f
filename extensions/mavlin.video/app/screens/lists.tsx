import type { ReactNode } from 'react';
import { CmsListScreen, type CmsListScreenProps } from 'mavlin.cms';
import { FavoritesListScreen } from 'mavlin.favorites';
import { CompactVideoView, LargeVideoView } from '../components/videoViews';
import { VIDEOS_SCHEMA, type VideoItem } from '../state';

/** The videos of a shortcut's categories, each with a wide picture. */
export class VideosList extends CmsListScreen<VideoItem> {
  constructor(props: CmsListScreenProps<VideoItem>) {
    super(props);
    this.state = { ...this.state, schema: VIDEOS_SCHEMA };
  }

  override renderRow(video: VideoItem): ReactNode {
    return <LargeVideoView video={video} />;
  }
}

export class VideosCompactList extends VideosList {
  override renderRow(video: VideoItem): ReactNode {
    return <CompactVideoView video={video} />;
  }
}

/** The videos that the user has kept. */
export class MyVideosList extends FavoritesListScreen<VideoItem> {
  override renderFavorite(video: VideoItem): ReactNode {
    return <LargeVideoView video={video} />;
  }
}

export class MyVideosCompactList extends FavoritesListScreen<VideoItem> {
  override renderFavorite(video: VideoItem): ReactNode {
    return <CompactVideoView video={video} />;
  }
}
