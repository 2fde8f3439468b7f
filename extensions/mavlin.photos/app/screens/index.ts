import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'PhotosScreen',
    'PhotosCompactList',
    'PhotosMediumList',
    'PhotosLargeList',
    'PhotosTileList',
    'CompactGridPhotosScreen',
    'FixedGridPhotosScreen',
    'PhotoDetailsScreen',
  ],
);
