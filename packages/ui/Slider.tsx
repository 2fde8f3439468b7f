import ToolkitSlider from '@react-native-community/slider';
import { connectStyle, type Styled } from '@mavlin/theme';
import type { SliderProps } from './platformPairs';
import { toNativeNames } from './toNativeNames';
import { toolkitStyle, type Kit } from './toolkitStyle';

function PlainSlider({ style, ...props }: Kit<Styled<SliderProps>, { color?: string }>) {
  return (
    <ToolkitSlider
      minimumTrackTintColor={style.color}
      thumbTintColor={style.color}
      {...props}
      tapToSeek
      {...toNativeNames(props)}
      style={toolkitStyle(style)}
    />
  );
}

export const Slider = connectStyle('mavlin.ui.Slider')(PlainSlider);
