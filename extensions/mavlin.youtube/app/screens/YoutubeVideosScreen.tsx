import type { ReactNode } from 'react';
import { I18n } from '@mavlin/core';
import { EmptyStateView } from '@mavlin/ui';
import { cloneStatus, getMeta } from '@mavlin/vorsa-io';
import type { RssItem } from 'mavlin.rss';
import { SmallVideoView, VideosList } from 'mavlin.rss-videos';
import { ext } from '../ext';

/**
 * The videos of a channel or playlist. Each question to the service counts, so a search looks
 * through those that are here.
 */
export class YoutubeVideosScreen extends VideosList {
  override handleSearchTextChange(searchText: string): void {
    this.setState({ searchText });
  }

  override handleClearSearchText(): void {
    this.setState({ searchText: '' });
  }

  override loadMore(): void {
    if (!this.state.searchText) super.loadMore();
  }

  override renderPlaceholderView(data: readonly RssItem[]): ReactNode {
    const reason = getMeta(data)?.['reason'] as string | undefined;
    return reason ? (
      <EmptyStateView
        styleName="wide-subtitle"
        icon="error"
        message={I18n.t(ext(reason))}
        style={this.props.style?.emptyState}
      />
    ) : (
      super.renderPlaceholderView(data)
    );
  }

  override renderData(data: readonly RssItem[]): ReactNode {
    const text = this.state.searchText.trim().toLowerCase();
    if (!text) return super.renderData(data);
    const found = data.filter(({ title }) => title?.toLowerCase().includes(text));
    cloneStatus(data, found);
    return super.renderData(found);
  }
}

export class YoutubeSmallListScreen extends YoutubeVideosScreen {
  override renderRow(video: RssItem): ReactNode {
    return <SmallVideoView video={video} onPress={this.openVideo} />;
  }
}
