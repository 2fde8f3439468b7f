import { ItemsMap } from 'mavlin.cms';
import type { Place } from '../state';
import { PlaceIconView } from './placeViews';

/** Places on a map. */
export const MapList = ({
  places,
  selectedPlace,
}: {
  places: readonly Place[];
  selectedPlace?: Place;
}) => (
  <ItemsMap
    items={places}
    selectedItem={selectedPlace}
    renderItem={(place) => <PlaceIconView place={place} />}
  />
);
