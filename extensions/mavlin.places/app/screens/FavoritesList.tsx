import type { ReactNode } from 'react';
import { MapFavoritesScreen } from 'mavlin.favorites';
import { MapList } from '../components/MapList';
import { PlaceIconView, PlacePhotoView } from '../components/placeViews';
import type { Place } from '../state';

/** The places that the user has kept, as a list or on a map. */
export class FavoritesList extends MapFavoritesScreen<Place> {
  override renderFavorite(place: Place): ReactNode {
    return <PlacePhotoView place={place} />;
  }

  override renderMap(places: readonly Place[]): ReactNode {
    return <MapList places={places} />;
  }
}

/** The same in rows with a small picture. */
export class FavoritesListWithIcons extends FavoritesList {
  override renderFavorite(place: Place): ReactNode {
    return <PlaceIconView place={place} />;
  }
}
