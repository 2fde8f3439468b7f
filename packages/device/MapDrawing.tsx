import { Image } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import type { MapPin, MapSurfaceProps } from './types';

export function MapDrawing({
  pins,
  onPinPress,
  onPress,
  onRegionChange,
  colorScheme,
  labels,
  tiles: _tiles,
  ...map
}: MapSurfaceProps) {
  return (
    <MapView
      {...map}
      userInterfaceStyle={colorScheme}
      accessibilityLabel={labels.map}
      pointerEvents={map.scrollEnabled === false ? 'none' : 'auto'}
      onRegionChange={onRegionChange}
      onPress={({ nativeEvent }) => {
        if (nativeEvent.action !== 'marker-press') onPress?.();
      }}
    >
      {pins.map((pin, index) => (
        <Marker
          key={index}
          coordinate={pin}
          title={pin.title}
          description={pin.subtitle}
          accessibilityLabel={pin.label}
          image={pin.image as number}
          zIndex={pin.zIndex}
          anchor={FOOT}
          centerOffset={footOf(pin)}
          onPress={() => {
            onPinPress?.(pin);
          }}
        />
      ))}
    </MapView>
  );
}

// The pin's foot stands on the place. An iPhone's map would put its middle there, and wants to be
// told in points.
const FOOT = { x: 0.5, y: 1 };
const footOf = ({ image }: MapPin) => ({ x: 0, y: -Image.resolveAssetSource(image).height / 2 });
