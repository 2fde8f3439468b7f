import type { MapPoint } from '@mavlin/device';
import { getAddressUrl, getMapUrl } from '../services/getMapUrl';

type Coordinate = number | string | null;

/** Where an item of content is, as it was entered: perhaps an address only. */
export interface ContentLocation {
  latitude?: Coordinate;
  longitude?: Coordinate;
  formattedAddress?: string | null;
}

/**
 * The place on the map; none for half a position, nor for the sea off Africa, where both numbers
 * are 0.
 */
export function positionOf({ latitude, longitude }: ContentLocation = {}): MapPoint | undefined {
  const point = {
    latitude: parseFloat(String(latitude)),
    longitude: parseFloat(String(longitude)),
  };
  const isWhole = Number.isFinite(point.latitude) && Number.isFinite(point.longitude);
  const isSomewhere = point.latitude !== 0 || point.longitude !== 0;

  return isWhole && isSomewhere ? point : undefined;
}

/**
 * A link that opens the place in the phone's maps; an address without a place is looked up there.
 */
export function directionsTo(location: ContentLocation): string | undefined {
  const position = positionOf(location);
  const address = location.formattedAddress ?? '';
  if (position) return getMapUrl(position.latitude, position.longitude, address);
  return address && getAddressUrl(address);
}
