import { Path, Svg, Text } from 'react-native-svg';

/** The drawing of the watermark: a flag with the word "PREVIEW". */
export const PreviewOverlay = ({
  width = 96,
  height = 28,
}: {
  width?: number;
  height?: number;
}) => (
  <Svg width={width} height={height} viewBox="0 0 96 28">
    <Path d="M0 0h96l-8 22a9 9 0 0 1-8 6H16a9 9 0 0 1-8-6z" fill="#444F6C" />
    <Text
      x={48}
      y={19}
      fill="white"
      fontFamily="Rubik-Regular"
      fontSize={12}
      fontWeight="bold"
      textAnchor="middle"
    >
      PREVIEW
    </Text>
  </Svg>
);
