import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'VideosList',
    'VideosCompactList',
    'MyVideosList',
    'MyVideosCompactList',
    'VideoDetails',
    'VideoDetailsWithoutShare',
  ],
);
