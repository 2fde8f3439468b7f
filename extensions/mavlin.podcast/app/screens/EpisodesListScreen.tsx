import type { ReactNode } from 'react';
import { getRouteParams } from '@mavlin/core';
import { isInitialized } from '@mavlin/vorsa-io';
import type { Shortcut } from 'mavlin.application';
import { getShortcutTitle, navigateTo } from 'mavlin.navigation';
import {
  RssListScreen,
  type RssItem,
  type RssListScreenProps,
  type RssListScreenState,
} from 'mavlin.rss';
import {
  FeaturedEpisodeView,
  ListEpisodeView,
  type EpisodeViewProps,
} from '../components/episodeViews';
import { PodcastPlaylistPlayer } from '../components/playlistPlayers';
import { EPISODE_DETAILS_SCREEN, EPISODES_COLLECTION_TAG, RSS_PODCAST_SCHEMA } from '../constants';
import { getFeedMeta } from '../state';

/** The episodes of one feed, as rows. */
export class EpisodesListScreen<
  P extends RssListScreenProps = RssListScreenProps,
> extends RssListScreen<RssItem, P> {
  constructor(props: P) {
    super(props);
    this.state = {
      ...this.state,
      schema: RSS_PODCAST_SCHEMA,
      tag: EPISODES_COLLECTION_TAG,
    } satisfies RssListScreenState;
  }

  openEpisode({ id, title }: RssItem): void {
    const { shortcutId, data } = this.props;
    navigateTo(EPISODE_DETAILS_SCREEN, {
      id,
      shortcutId,
      feedImageUrl: getFeedMeta(data).imageUrl,
      analyticsPayload: { itemId: id, itemName: title },
    });
  }

  /** What every kind of row gets. */
  propsOf(episode: RssItem): EpisodeViewProps & { key: string } {
    const { shortcutId, data } = this.props;
    return {
      key: episode.id,
      episode,
      shortcutId,
      feedImageUrl: getFeedMeta(data).imageUrl,
      onPress: this.openEpisode,
    };
  }

  override renderFeaturedItem(episode: RssItem): ReactNode {
    const { key, ...props } = this.propsOf(episode);
    return <FeaturedEpisodeView key={key} {...props} />;
  }

  override renderRow(episode: RssItem): ReactNode {
    const { key, ...props } = this.propsOf(episode);
    return <ListEpisodeView key={key} {...props} />;
  }

  override renderFooter(): ReactNode {
    const { data, feedUrl, shortcutId } = this.props;
    const { shortcut } = getRouteParams<{ shortcut: Shortcut }>(this.props);
    // Of the last visit only the beginning may come back, without the episode with which the list
    // goes on.
    return (
      !!feedUrl &&
      isInitialized(data) &&
      data.length > 0 && (
        <PodcastPlaylistPlayer
          shortcutId={shortcutId}
          feedUrl={feedUrl}
          title={shortcut && getShortcutTitle(shortcut)}
        />
      )
    );
  }
}
