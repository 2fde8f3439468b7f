import NativeSlider from '@react-native-community/slider';
import { connectStyle, type Styled } from '@mavlin/theme';
import type { SliderProps } from './platformPairs';
import { toNativeAccessibility } from './toNativeAccessibility';
import { nativeStyle, type KitProps } from './nativeStyle';

function PlainSlider({ style, ...props }: KitProps<Styled<SliderProps>, { color?: string }>) {
  return (
    <NativeSlider
      minimumTrackTintColor={style.color}
      thumbTintColor={style.color}
      {...props}
      tapToSeek
      {...toNativeAccessibility(props)}
      style={nativeStyle(style)}
    />
  );
}

export const Slider = connectStyle('mavlin.ui.Slider')(PlainSlider);
