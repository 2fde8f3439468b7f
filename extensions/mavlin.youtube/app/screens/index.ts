import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
  () => import('./screens'),
  ['YoutubeVideosScreen', 'YoutubeSmallListScreen', 'YoutubeVideoDetailsScreen'],
);
