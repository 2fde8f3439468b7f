import { useEffect } from 'react';
import type { AppDispatch, ScreenProps } from '@mavlin/core';
import { favoritesList } from 'mavlin.favorites';
import { useDispatch } from 'react-redux';
import { MapList } from '../components/MapList';
import { PlaceIconView } from '../components/PlaceIconView';
import { ext } from '../ext';
import { refreshPointsQuietly } from '../services/card';
import { PLACES_SCHEMA, type LoyaltyPlace } from '../state';

const FavoritePlaces = favoritesList(ext('FavoritesList'), {
  schema: PLACES_SCHEMA,
  renderRow: (place: LoyaltyPlace) => <PlaceIconView place={place} />,
  renderMap: (places) => <MapList places={places} />,
});

/** The user's favourite places, with her points there. */
export function FavoritesList(props: ScreenProps) {
  const dispatch = useDispatch<AppDispatch>();

  useEffect(() => {
    dispatch(refreshPointsQuietly());
  }, [dispatch]);

  return <FavoritePlaces {...props} />;
}
