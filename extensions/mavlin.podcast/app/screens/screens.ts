import type { ComponentType } from 'react';
import { connectStyle } from '@mavlin/theme';
import { withIsFocused } from 'mavlin.navigation';
import type { RssListScreenProps } from 'mavlin.rss';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { EpisodeDetailsScreen, FavoriteEpisodeDetailsScreen } from './EpisodeDetailsScreen';
import { EpisodesFeaturedImageListScreen } from './EpisodesFeaturedImageListScreen';
import { EpisodesGridScreen, EpisodesLargeGridScreen } from './episodeGrids';
import { EpisodesListScreen, mapDispatchToProps, mapStateToProps } from './EpisodesListScreen';
import { MyPodcastsScreen } from './MyPodcastsScreen';

const list = (screen: ComponentType<RssListScreenProps>, name: string) => connect(mapStateToProps, mapDispatchToProps)(connectStyle(ext(name))(screen));

const rows = list(EpisodesListScreen, 'EpisodesListScreen'), grid = list(EpisodesGridScreen, 'EpisodesGridScreen'), largeGrid = list(EpisodesLargeGridScreen, 'EpisodesLargeGridScreen');
const myPodcasts = withIsFocused(MyPodcastsScreen);

/** The configuration chooses among these names. Whether the first episode is featured, and shared, its settings say. */
export const screens = {
  EpisodesListScreen: rows,
  EpisodesFeaturedListScreen: rows,
  EpisodesGridScreen: grid,
  EpisodesFeaturedGridScreen: grid,
  EpisodesLargeGridScreen: largeGrid,
  EpisodesFeaturedLargeGridScreen: largeGrid,
  EpisodesFeaturedImageListScreen: list(EpisodesFeaturedImageListScreen, 'EpisodesFeaturedImageListScreen'),
  EpisodeDetailsScreen,
  EpisodeDetailsWithoutShareScreen: EpisodeDetailsScreen,
  FavoriteEpisodeDetailsScreen,
  MyPodcastsScreen: myPodcasts,
  MyPodcastsWithoutShareScreen: myPodcasts,
};
