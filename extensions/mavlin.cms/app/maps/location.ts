import type { MapPoint } from '@mavlin/device';
import { getAddressUrl, getMapUrl } from '../services/getMapUrl';

type Coordinate = number | string | null;

/** The location of an item of content, as the editor entered it: possibly only an address. */
export interface ContentLocation {
  latitude?: Coordinate;
  longitude?: Coordinate;
  formattedAddress?: string | null;
}

/**
 * The coordinates of a location. Undefined if one is missing, or if both are 0 and so were never
 * set.
 */
export function positionOf({ latitude, longitude }: ContentLocation = {}): MapPoint | undefined {
  const point = {
    latitude: parseFloat(String(latitude)),
    longitude: parseFloat(String(longitude)),
  };
  const isComplete = Number.isFinite(point.latitude) && Number.isFinite(point.longitude);
  const isSet = point.latitude !== 0 || point.longitude !== 0;

  return isComplete && isSet ? point : undefined;
}

/** A URL that opens the location in the maps app, which looks up an address without coordinates. */
export function directionsTo(location: ContentLocation): string | undefined {
  const position = positionOf(location);
  const address = location.formattedAddress ?? '';
  if (position) return getMapUrl(position.latitude, position.longitude, address);
  return address && getAddressUrl(address);
}
