import { Screen } from '@mavlin/ui';
import { useLocationHeader, withContentItem, type ContentItemProps } from 'mavlin.cms';
import { MapList } from '../components/MapList';
import { PLACES_SCHEMA, type Place } from '../state';

function PlaceMap({ item: place, navigation }: ContentItemProps<Place>) {
  useLocationHeader(navigation, place.name, place.location);

  return (
    <Screen>
      <MapList places={[place]} selectedPlace={place} />
    </Screen>
  );
}

/** A map that shows one place, with a button for directions. */
export const SinglePlaceMap = withContentItem<Place>(PLACES_SCHEMA, PlaceMap);
