import { connectStyle } from '@mavlin/theme';
import { ItemsMap } from 'mavlin.cms';
import { ext } from '../ext';
import type { PlaceParams } from '../services/openLoyaltyPlace';
import type { LoyaltyPlace } from '../state';
import { PlaceIconView } from './PlaceIconView';

interface Props extends PlaceParams {
  places: readonly LoyaltyPlace[];
  selectedPlace?: LoyaltyPlace;
}

function PlainMapList({ places, selectedPlace, ...params }: Props) {
  return (
    <ItemsMap
      items={places}
      selectedItem={selectedPlace}
      renderItem={(place) => <PlaceIconView place={place} {...params} />}
    />
  );
}

/** A map of places, with a row for the selected one. */
export const MapList = connectStyle(ext('MapList'))(PlainMapList);
