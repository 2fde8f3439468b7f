import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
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
