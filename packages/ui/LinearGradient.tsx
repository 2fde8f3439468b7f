import { LinearGradient as NativeGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';

export interface LinearGradientProps extends ViewProps {
  colors: readonly string[];
  /** Where each colour stands, from 0 at the top to 1 at the bottom. Default: spread evenly. */
  locations?: readonly number[];
}

export const LinearGradient = ({ colors, locations, ...props }: LinearGradientProps) => (
  <NativeGradient {...props} colors={colors as [string, string]} locations={locations as [number, number] | undefined} />
);
