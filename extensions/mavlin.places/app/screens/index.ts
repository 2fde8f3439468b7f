import { lazyScreens } from '@mavlin/ui';

export const screens = lazyScreens(
  () => import('./screens'),
  [
    'PlacesListScreen',
    'PlacesListWithIcons',
    'PlacesGridScreen',
    'FavoritesList',
    'FavoritesListWithIcons',
    'PlaceDetails',
    'SolidNavbarPlaceDetails',
    'MediumPlaceDetails',
    'SolidNavbarMediumPlaceDetails',
    'SinglePlaceMap',
  ],
);
