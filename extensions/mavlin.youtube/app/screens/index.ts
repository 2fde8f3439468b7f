import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  ['YoutubeVideosScreen', 'YoutubeSmallListScreen', 'YoutubeVideoDetailsScreen'],
);
