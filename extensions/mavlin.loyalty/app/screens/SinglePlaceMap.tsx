import { Screen } from '@mavlin/ui';
import { useLocationHeader, withContentItem } from 'mavlin.cms';
import { MapList } from '../components/MapList';
import { PLACES_SCHEMA, type LoyaltyPlace } from '../state';

/** One place on a full map, with the way there. */
export const SinglePlaceMap = withContentItem<LoyaltyPlace>(
  PLACES_SCHEMA,
  ({ item: place, navigation }) => {
    useLocationHeader(navigation, place.name, place.location);
    return (
      <Screen>
        <MapList places={[place]} selectedPlace={place} />
      </Screen>
    );
  },
);
