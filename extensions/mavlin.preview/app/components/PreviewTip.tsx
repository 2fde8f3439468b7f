import { Path, Rect, Svg } from 'react-native-svg';

interface DrawingSize {
  width: number;
  height: number;
}

/** The drawing of a phone that is being shaken. */
export const PreviewTip = (size: DrawingSize) => (
  <Svg
    {...size}
    viewBox="0 0 176 176"
    fill="none"
    stroke="white"
    strokeWidth={5}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Rect x={60} y={36} width={56} height={104} rx={10} transform="rotate(12 88 88)" />
    <Path d="M75 122l14 3M38 58c-8 18-8 42 0 60M22 50c-12 24-12 52 0 76M138 58c8 18 8 42 0 60M154 50c12 24 12 52 0 76" />
  </Svg>
);
