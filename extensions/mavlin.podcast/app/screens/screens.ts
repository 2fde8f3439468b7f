import { withIsFocused } from 'mavlin.navigation';
import { feedScreens } from 'mavlin.rss';
import { ext } from '../ext';
import { getEpisodesFeed } from '../state';
import { EpisodeDetailsScreen, FavoriteEpisodeDetailsScreen } from './EpisodeDetailsScreen';
import { EpisodesFeaturedImageListScreen } from './EpisodesFeaturedImageListScreen';
import { EpisodesGridScreen, EpisodesLargeGridScreen } from './episodeGrids';
import { EpisodesListScreen } from './EpisodesListScreen';
import { MyPodcastsScreen } from './MyPodcastsScreen';

const list = feedScreens(getEpisodesFeed);
const rows = list(EpisodesListScreen, ext('EpisodesListScreen'));
const grid = list(EpisodesGridScreen, ext('EpisodesGridScreen'));
const largeGrid = list(EpisodesLargeGridScreen, ext('EpisodesLargeGridScreen'));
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
  EpisodesFeaturedImageListScreen: list(
    EpisodesFeaturedImageListScreen,
    ext('EpisodesFeaturedImageListScreen'),
  ),
  EpisodeDetailsScreen,
  EpisodeDetailsWithoutShareScreen: EpisodeDetailsScreen,
  FavoriteEpisodeDetailsScreen,
  MyPodcastsScreen: myPodcasts,
  MyPodcastsWithoutShareScreen: myPodcasts,
};
