import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'EpisodesListScreen',
    'EpisodesFeaturedListScreen',
    'EpisodesGridScreen',
    'EpisodesFeaturedGridScreen',
    'EpisodesLargeGridScreen',
    'EpisodesFeaturedLargeGridScreen',
    'EpisodesFeaturedImageListScreen',
    'EpisodeDetailsScreen',
    'EpisodeDetailsWithoutShareScreen',
    'FavoriteEpisodeDetailsScreen',
    'MyPodcastsScreen',
    'MyPodcastsWithoutShareScreen',
  ],
);
