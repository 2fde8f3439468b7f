import ToolkitSlider from '@react-native-community/slider';
import { connectStyle, type Styled } from '@mavlin/theme';
import type { SliderProps } from './platformPairs';
import { toolkitStyle, type Kit } from './toolkitStyle';

function PlainSlider({
  style,
  'aria-label': label,
  'aria-valuetext': text,
  ...props
}: Kit<Styled<SliderProps>, { color?: string }>) {
  return (
    <ToolkitSlider
      minimumTrackTintColor={style.color}
      thumbTintColor={style.color}
      {...props}
      tapToSeek
      accessibilityLabel={label}
      accessibilityValue={{ text }}
      style={toolkitStyle(style)}
    />
  );
}

export const Slider = connectStyle('mavlin.ui.Slider')(PlainSlider);
