import MapView, { Marker } from 'react-native-maps';
import type { MapSurfaceProps } from './types';

export function MapDrawing({ pins, onPinPress, onPress, onRegionChange, colorScheme, labels, tiles: _tiles, ...map }: MapSurfaceProps) {
  return (
    <MapView
      {...map}
      userInterfaceStyle={colorScheme}
      accessibilityLabel={labels.map}
      pointerEvents={map.scrollEnabled === false ? 'none' : 'auto'}
      onRegionChange={onRegionChange}
      onPress={({ nativeEvent }) => { if (nativeEvent.action !== 'marker-press') onPress?.(); }}
    >
      {pins.map((pin, place) => (
        <Marker
          key={place}
          coordinate={pin}
          title={pin.title}
          description={pin.subtitle}
          accessibilityLabel={pin.label}
          image={pin.image as number}
          zIndex={pin.zIndex}
          anchor={FOOT}
          onPress={() => { onPinPress?.(pin); }}
        />
      ))}
    </MapView>
  );
}

/** The pin's foot stands on the place. */
const FOOT = { x: 0.5, y: 1 };
