import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  ['PhotosGrid', 'PhotosList', 'PhotoDetails'],
);
