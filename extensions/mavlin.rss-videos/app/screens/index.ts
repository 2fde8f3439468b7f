import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
  () => import('./screens'),
  ['VideosList', 'VideosSmallList', 'VideoDetails'],
);
