import { Path, Svg } from 'react-native-svg';
import type { DrawingProps } from '../platformPairs';

export const Drawing = ({ path, color, size, filled }: DrawingProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d={path} fill={filled ? color : 'none'} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
