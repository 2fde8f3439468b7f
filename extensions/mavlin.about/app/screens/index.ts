import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
  () => import('./screens'),
  [
    'AboutScreen',
    'SolidNavbarLargeAboutScreen',
    'ClearNavbarMediumAboutScreen',
    'SolidNavbarMediumAboutScreen',
    'MapScreen',
  ],
);
