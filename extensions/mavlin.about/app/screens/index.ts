import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'AboutScreen',
    'SolidNavbarLargeAboutScreen',
    'ClearNavbarMediumAboutScreen',
    'SolidNavbarMediumAboutScreen',
    'MapScreen',
  ],
);
