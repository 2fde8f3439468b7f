import { useEffect, useState } from 'react';
import { getCurrentPosition, type MapPoint, type MapRegion } from '@mavlin/device';

/** A region, or only its centre. */
export type StartingPoint = MapPoint & Partial<MapRegion>;

interface Start {
  initialRegion?: StartingPoint;
  markers?: readonly MapPoint[];
  focusUserLocation?: boolean;
}

const DEFAULT_REGION: MapRegion = {
  latitude: 45.8109446,
  longitude: 15.9994209,
  latitudeDelta: 0.1,
  longitudeDelta: 0.1,
};

const around = ({
  latitude,
  longitude,
  latitudeDelta = 0.01,
  longitudeDelta = 0.01,
}: StartingPoint): MapRegion => ({ latitude, longitude, latitudeDelta, longitudeDelta });

/** The region that a map shows first. Undefined until the position of the device is known. */
export function useInitialRegion({
  initialRegion,
  markers = [],
  focusUserLocation = false,
}: Start): MapRegion | undefined {
  const [region, setRegion] = useState(() =>
    focusUserLocation ? undefined : around(initialRegion ?? markers[0] ?? DEFAULT_REGION),
  );

  useEffect(() => {
    if (!focusUserLocation) return;

    getCurrentPosition().then(
      ({ coords }) => {
        setRegion(around(coords));
      },
      () => {
        setRegion(DEFAULT_REGION);
      },
    );
  }, [focusUserLocation]);

  return region;
}
