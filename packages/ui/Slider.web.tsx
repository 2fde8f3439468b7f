import type { CSSProperties } from 'react';
import { View } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import type { SliderProps } from './platformPairs';
import { toolkitStyle, type Kit } from './toolkitStyle';

const WHOLE: CSSProperties = { width: '100%', height: '100%', margin: 0, cursor: 'pointer' };

function PlainSlider({
  style,
  value,
  step,
  disabled,
  onSlidingStart,
  onValueChange,
  onSlidingComplete,
  minimumTrackTintColor,
  thumbTintColor,
  ...aria
}: Kit<Styled<SliderProps>, { color?: string }>) {
  return (
    <View style={toolkitStyle(style)}>
      <input
        type="range"
        min={0}
        max={1}
        step={step ?? 'any'}
        value={value}
        disabled={disabled}
        aria-label={aria['aria-label']}
        aria-valuetext={aria['aria-valuetext']}
        onPointerDown={onSlidingStart}
        onChange={({ target, nativeEvent }) => {
          onValueChange?.(target.valueAsNumber);
          // A key moves it without a pointer that could be lifted.
          if (!(nativeEvent.target as Element).matches(':active')) {
            onSlidingComplete?.(target.valueAsNumber);
          }
        }}
        onPointerUp={({ currentTarget }) => {
          onSlidingComplete?.(currentTarget.valueAsNumber);
        }}
        style={{
          ...WHOLE,
          accentColor: thumbTintColor ?? minimumTrackTintColor ?? style.color,
        }}
      />
    </View>
  );
}

/** The browser's own slider: it knows fingers, keys and screen readers. */
export const Slider = connectStyle('mavlin.ui.Slider')(PlainSlider);
