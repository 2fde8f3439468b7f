import { useEffect } from 'react';
import type { AppDispatch, ScreenProps } from '@mavlin/core';
import { favoritesList } from 'mavlin.favorites';
import { useDispatch } from 'react-redux';
import { MapList } from '../components/MapList';
import { PlaceIconView } from '../components/PlaceIconView';
import { ext } from '../ext';
import { refreshPoints } from '../services/card';
import { PLACES_SCHEMA, type LoyaltyPlace } from '../state';

const KeptPlaces = favoritesList(ext('FavoritesList'), {
  schema: PLACES_SCHEMA,
  renderRow: (place: LoyaltyPlace) => <PlaceIconView place={place} />,
  renderMap: (places) => <MapList places={places} />,
});

/** The places of the programme that the user has kept, with her points there. */
export function FavoritesList(props: ScreenProps) {
  const dispatch = useDispatch<AppDispatch>();

  useEffect(() => {
    dispatch(refreshPoints());
  }, [dispatch]);

  return <KeptPlaces {...props} />;
}
