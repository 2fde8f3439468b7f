import { Path, Svg } from 'react-native-svg';
import type { DrawingProps } from '../platformPairs';

/** An SVG path in one colour: an icon, an arc, a QR code. */
export const Drawing = ({ path, color, size, filled, span = 24, lineWidth = 2 }: DrawingProps) => (
  <Svg width={size} height={size} viewBox={`0 0 ${span} ${span}`}>
    <Path
      d={path}
      fill={filled ? color : 'none'}
      stroke={color}
      strokeWidth={lineWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
