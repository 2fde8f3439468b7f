import type { DrawingProps } from '../platformPairs';

export const Drawing = ({ path, color, size, filled, span = 24, lineWidth = 2 }: DrawingProps) => (
  <svg
    width={size}
    height={size}
    viewBox={`0 0 ${span} ${span}`}
    fill={filled ? color : 'none'}
    stroke={color}
    strokeWidth={lineWidth}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <path d={path} />
  </svg>
);
