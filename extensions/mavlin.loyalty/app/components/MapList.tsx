import { connectStyle } from '@mavlin/theme';
import { ItemsMap } from 'mavlin.cms';
import { ext } from '../ext';
import type { PlaceParams } from '../services/openPlace';
import type { LoyaltyPlace } from '../state';
import { PlaceIconView } from './PlaceIconView';

interface Props extends PlaceParams {
  places: readonly LoyaltyPlace[];
  selectedPlace?: LoyaltyPlace;
}

/** Places on a map. */
export const MapList = connectStyle(ext('MapList'))(
  ({ places, selectedPlace, ...params }: Props) => (
    <ItemsMap
      items={places}
      selectedItem={selectedPlace}
      renderItem={(place) => <PlaceIconView place={place} {...params} />}
    />
  ),
);
