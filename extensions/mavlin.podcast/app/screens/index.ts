import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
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
