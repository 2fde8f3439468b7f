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
 * A place on the map. It may have further fields: `onMarkerPressed` gets the marker as it was
 * given.
 */
export type MapMarker = MapPoint & Partial<Pick<MapPin, 'title' | 'subtitle' | 'label'>>;

type SurfaceProps = Pick<
  MapSurfaceProps,
  'region' | 'onPress' | 'scrollEnabled' | 'rotateEnabled' | 'pitchEnabled'
>;

export interface MapViewProps<M extends MapMarker = MapMarker> extends SurfaceProps {
  markers?: readonly M[];
  /** What the map shows first. Default: around the first marker. */
  initialRegion?: StartingPoint;
  /** Makes the map start at the position of the device. */
  focusUserLocation?: boolean;
  /**
   * The marker that is selected at first. A press on another one changes that, as does a new value.
   */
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

  const selectPin = (pin: MapPin) => {
    const pressed = markers.find((marker) => areAtOnePlace(marker, pin))!;
    setSelection({ given: selectedMarker, selected: pressed });
    onMarkerPressed?.(pressed);
  };

  return (
    <MapSurface
      {...surface}
      initialRegion={initialRegion}
      pins={pins}
      onPinPress={selectPin}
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
