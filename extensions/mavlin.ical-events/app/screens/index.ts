import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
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
