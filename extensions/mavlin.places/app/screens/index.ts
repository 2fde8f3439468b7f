import { lateScreens } from '@mavlin/ui';

export const screens = lateScreens(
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
