import { useEffect, useState } from 'react';
import { getCurrentPosition, type MapPoint, type MapRegion } from '@mavlin/device';

/** A part of the world, or a place with what lies around it. */
export type StartingPoint = MapPoint & Partial<MapRegion>;

interface Start {
  initialRegion?: StartingPoint;
  markers?: readonly MapPoint[];
  focusUserLocation?: boolean;
}

const SOMEWHERE: MapRegion = {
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

/** The region with which a map starts; nothing as long as the device is being asked where it is. */
export function useInitialRegion({
  initialRegion,
  markers = [],
  focusUserLocation = false,
}: Start): MapRegion | undefined {
  const [region, setRegion] = useState(() =>
    focusUserLocation ? undefined : around(initialRegion ?? markers[0] ?? SOMEWHERE),
  );

  useEffect(() => {
    if (!focusUserLocation) return;

    getCurrentPosition().then(
      ({ coords }) => {
        setRegion(around(coords));
      },
      () => {
        setRegion(SOMEWHERE);
      },
    );
  }, [focusUserLocation]);

  return region;
}
