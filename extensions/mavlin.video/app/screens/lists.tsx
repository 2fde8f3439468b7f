import type { ReactNode } from 'react';
import { CmsListScreen, type CmsListScreenProps } from 'mavlin.cms';
import { FavoritesListScreen } from 'mavlin.favorites';
import { CompactListItem, LargeListItem } from 'mavlin.layouts';
import { playSign, rowOf } from '../services/videoRow';
import { VIDEOS_SCHEMA, type VideoItem } from '../state';

/** The videos of a shortcut's categories, each with a wide picture. */
export class VideosList extends CmsListScreen<VideoItem> {
  constructor(props: CmsListScreenProps<VideoItem>) {
    super(props);
    this.state = { ...this.state, schema: VIDEOS_SCHEMA };
  }

  override renderRow(video: VideoItem): ReactNode {
    return <LargeListItem {...rowOf(video)} {...playSign} />;
  }
}

export class VideosCompactList extends VideosList {
  override renderRow(video: VideoItem): ReactNode {
    return <CompactListItem {...rowOf(video)} />;
  }
}

/** The videos that the user has kept. */
export class MyVideosList extends FavoritesListScreen<VideoItem> {
  override renderFavorite(video: VideoItem): ReactNode {
    return <LargeListItem {...rowOf(video)} {...playSign} />;
  }
}

export class MyVideosCompactList extends FavoritesListScreen<VideoItem> {
  override renderFavorite(video: VideoItem): ReactNode {
    return <CompactListItem {...rowOf(video)} />;
  }
}
