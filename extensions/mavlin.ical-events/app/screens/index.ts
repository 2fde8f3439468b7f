import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'EventsListScreen',
    'EventsFeaturedListScreen',
    'EventsGridScreen',
    'EventsFeaturedGridScreen',
    'EventDetailsScreen',
    'EventDetailsScreenWithTransparentNavbar',
    'EventMapScreen',
  ],
);
