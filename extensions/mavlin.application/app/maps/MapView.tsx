import { useState } from 'react';
import { textsOf } from '@mavlin/core';
import { MapSurface, type MapPin, type MapPoint, type MapSurfaceProps } from '@mavlin/device';
import { connectStyle } from '@mavlin/theme';
import { nativeStyle, type KitProps } from '@mavlin/ui';
import pinDark from '../assets/pin-dark.png';
import pinLight from '../assets/pin-light.png';
import { buildConfig } from '../configuration';
import { useInitialRegion, type StartingPoint } from './useInitialRegion';

export type { StartingPoint };

/**
 * A place on the map. Callers add fields of their own, and get them back when its pin is pressed.
 */
export type MapMarker = MapPoint & Partial<Pick<MapPin, 'title' | 'subtitle' | 'label'>>;

type SurfaceProps = Pick<
  MapSurfaceProps,
  'region' | 'onPress' | 'scrollEnabled' | 'rotateEnabled' | 'pitchEnabled'
>;

export interface MapViewProps<M extends MapMarker = MapMarker> extends SurfaceProps {
  markers?: readonly M[];
  /** Where the map starts: here, else at the first marker. */
  initialRegion?: StartingPoint;
  /** Starts where the device is. */
  focusUserLocation?: boolean;
  /** A press on another one changes it, and so does the caller with a new one. */
  selectedMarker?: MapPoint;
  markerImage?: MapPin['image'];
  selectedMarkerImage?: MapPin['image'];
  onMarkerPressed?: (marker: M) => void;
  onRegionChanged?: MapSurfaceProps['onRegionChange'];
}

const text = textsOf('mavlin.application');

const areAtOnePlace = (a?: MapPoint, b?: MapPoint): boolean =>
  a?.latitude === b?.latitude && a?.longitude === b?.longitude;

function PlainMapView<M extends MapMarker>(
  props: KitProps<MapViewProps<M>, { colorScheme?: MapSurfaceProps['colorScheme'] }>,
) {
  const {
    markers = [],
    initialRegion: _start,
    focusUserLocation: _focus,
    selectedMarker,
    markerImage = pinLight,
    selectedMarkerImage = pinDark,
    onMarkerPressed,
    onRegionChanged,
    style,
    ...surface
  } = props;
  const initialRegion = useInitialRegion(props);
  const [selection, setSelection] = useState<{ given?: MapPoint; selected?: MapPoint }>({
    given: selectedMarker,
    selected: selectedMarker,
  });
  if (!areAtOnePlace(selection.given, selectedMarker)) {
    setSelection({ given: selectedMarker, selected: selectedMarker });
  }

  if (!initialRegion) return null;

  const pins = markers.map(({ latitude, longitude, title, subtitle, label }, index): MapPin => {
    const isSelected = areAtOnePlace({ latitude, longitude }, selection.selected);
    return {
      latitude,
      longitude,
      title,
      subtitle,
      label,
      image: isSelected ? selectedMarkerImage : markerImage,
      zIndex: isSelected ? markers.length : index,
    };
  });

  const press = (pin: MapPin) => {
    const pressed = markers.find((marker) => areAtOnePlace(marker, pin))!;
    setSelection({ given: selectedMarker, selected: pressed });
    onMarkerPressed?.(pressed);
  };

  return (
    <MapSurface
      {...surface}
      initialRegion={initialRegion}
      pins={pins}
      onPinPress={press}
      onRegionChange={onRegionChanged}
      colorScheme={style.colorScheme}
      labels={{ map: text('map'), zoomIn: text('zoomInButton'), zoomOut: text('zoomOutButton') }}
      tiles={buildConfig.mapTiles}
      style={nativeStyle(style)}
    />
  );
}

/** A map with pins, one of which can be selected. */
export const MapView = connectStyle('mavlin.ui.MapView')(PlainMapView) as <M extends MapMarker>(
  props: MapViewProps<M>,
) => React.ReactNode;
