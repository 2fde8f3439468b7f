import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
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
