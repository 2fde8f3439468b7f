import { getShortcutTitle, navigateTo, withIsFocused } from 'mavlin.navigation';
import { feedScreens, proxyFeeds, type FeedLayout, type RssItem, type ShownFeed } from 'mavlin.rss';
import {
  FeaturedEpisodeView,
  GridEpisodeView,
  LargeGridEpisodeView,
  ListEpisodeView,
} from '../components/episodeViews';
import { PodcastPlaylistPlayer } from '../components/playlistPlayers';
import { EPISODE_DETAILS_SCREEN, EPISODES_COLLECTION_TAG, RSS_PODCAST_SCHEMA } from '../constants';
import { ext } from '../ext';
import { getEpisodesFeed } from '../state';
import { EpisodeDetailsScreen, FavoriteEpisodeDetailsScreen } from './EpisodeDetailsScreen';
import { MyPodcastsScreen } from './MyPodcastsScreen';

function openEpisode({ id, title }: RssItem, { shortcutId, imageUrl }: ShownFeed): void {
  navigateTo(EPISODE_DETAILS_SCREEN, {
    id,
    shortcutId,
    feedImageUrl: imageUrl,
    analyticsPayload: { itemId: id, itemName: title },
  });
}

const Player: FeedLayout['Overlay'] = ({ feedUrl, shortcut }) => (
  <PodcastPlaylistPlayer
    shortcutId={shortcut.id}
    feedUrl={feedUrl}
    title={getShortcutTitle(shortcut)}
  />
);

const list = feedScreens(proxyFeeds(RSS_PODCAST_SCHEMA, EPISODES_COLLECTION_TAG, getEpisodesFeed));
const shared = { FeaturedRow: FeaturedEpisodeView, Overlay: Player, open: openEpisode };
const inGrid = { ...shared, columns: 2, headerStyle: 'featured' };

const rows = list(ext('EpisodesListScreen'), { ...shared, Row: ListEpisodeView });
const grid = list(ext('EpisodesGridScreen'), { ...inGrid, Row: GridEpisodeView });
const largeGrid = list(ext('EpisodesLargeGridScreen'), { ...inGrid, Row: LargeGridEpisodeView });
const withCover = list(ext('EpisodesFeaturedImageListScreen'), {
  ...shared,
  Row: ListEpisodeView,
  hasCover: true,
});
const myPodcasts = withIsFocused(MyPodcastsScreen);

/**
 * The configuration chooses among these names. Whether the first episode is featured, and shared,
 * its settings say.
 */
export const screens = {
  EpisodesListScreen: rows,
  EpisodesFeaturedListScreen: rows,
  EpisodesGridScreen: grid,
  EpisodesFeaturedGridScreen: grid,
  EpisodesLargeGridScreen: largeGrid,
  EpisodesFeaturedLargeGridScreen: largeGrid,
  EpisodesFeaturedImageListScreen: withCover,
  EpisodeDetailsScreen,
  EpisodeDetailsWithoutShareScreen: EpisodeDetailsScreen,
  FavoriteEpisodeDetailsScreen,
  MyPodcastsScreen: myPodcasts,
  MyPodcastsWithoutShareScreen: myPodcasts,
};
