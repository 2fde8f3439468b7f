import { connectStyle } from '@mavlin/theme';
import { ItemsMap } from 'mavlin.cms';
import { ext } from '../ext';
import type { Place } from '../state';
import { PlaceIconView } from './placeViews';

interface Props {
  places: readonly Place[];
  selectedPlace?: Place;
}

function PlainMapList({ places, selectedPlace }: Props) {
  return (
    <ItemsMap
      items={places}
      selectedItem={selectedPlace}
      renderItem={(place) => <PlaceIconView place={place} />}
    />
  );
}

/** Places on a map. */
export const MapList = connectStyle(ext('MapList'))(PlainMapList);
