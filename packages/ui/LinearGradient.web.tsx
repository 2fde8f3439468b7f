import { View } from 'react-native';
import type { LinearGradientProps } from './platformPairs';

export function LinearGradient({ colors, locations, style, ...props }: LinearGradientProps) {
  const stops = colors.map((color, index) =>
    locations ? `${color} ${(locations[index] ?? 0) * 100}%` : color,
  );
  return (
    <View
      {...props}
      style={[style, { backgroundImage: `linear-gradient(${stops.join(', ')})` } as object]}
    />
  );
}
