import ToolkitSlider from '@react-native-community/slider';
import { connectStyle, type Styled } from '@mavlin/theme';
import type { SliderProps } from './platformPairs';
import { toolkitStyle, type Kit } from './toolkitStyle';

function PlainSlider({
  style,
  'aria-label': label,
  'aria-valuetext': text,
  ...props
}: Kit<Styled<SliderProps>>) {
  return (
    <ToolkitSlider
      minimumTrackTintColor={style['color'] as string | undefined}
      thumbTintColor={style['color'] as string | undefined}
      {...props}
      tapToSeek
      accessibilityLabel={label}
      accessibilityValue={{ text }}
      style={toolkitStyle(style)}
    />
  );
}

export const Slider = connectStyle('mavlin.ui.Slider')(PlainSlider);
