import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'EventsScreen',
    'GridEventsScreen',
    'FixedGridEventsScreen',
    'CompactListEventsScreen',
    'FeaturedCompactListEventsScreen',
    'LargeListEventsScreen',
    'MediumListEventsScreen',
    'FeaturedMediumListEventsScreen',
    'TileListEventsScreen',
    'EventDetailsScreen',
    'LargeEventDetailsScreen',
    'SolidNavbarLargeEventDetailsScreen',
    'MediumEventDetailsScreen',
    'SolidNavbarMediumEventDetailsScreen',
    'ClearNavbarMediumEventDetailsScreen',
    'SingleEventMapScreen',
  ],
);
