import type { DrawingProps } from '../platformPairs';

export const Drawing = ({ path, color, size, filled }: DrawingProps) => (
  <svg width={size} height={size} viewBox="0 0 24 24" fill={filled ? color : 'none'} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
    <path d={path} />
  </svg>
);
