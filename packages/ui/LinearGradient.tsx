import { LinearGradient as NativeGradient } from 'expo-linear-gradient';
import type { LinearGradientProps } from './platformPairs';

export const LinearGradient = ({ colors, locations, ...props }: LinearGradientProps) => (
  <NativeGradient
    {...props}
    colors={colors as [string, string]}
    locations={locations as [number, number] | undefined}
  />
);
