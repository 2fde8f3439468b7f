import { connectStyle } from '@mavlin/theme';
import { ItemsMap } from 'mavlin.cms';
import { ext } from '../ext';
import type { Place } from '../state';
import { PlaceIconView } from './placeViews';

interface Props {
  places: readonly Place[];
  selectedPlace?: Place;
}

/** Places on a map. */
export const MapList = connectStyle(ext('MapList'))(({ places, selectedPlace }: Props) => (
  <ItemsMap
    items={places}
    selectedItem={selectedPlace}
    renderItem={(place) => <PlaceIconView place={place} />}
  />
));
