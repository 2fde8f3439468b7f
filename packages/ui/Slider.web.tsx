import type { CSSProperties } from 'react';
import { View } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import type { SliderProps } from './platformPairs';
import { nativeStyle, type KitProps } from './nativeStyle';

const WHOLE: CSSProperties = { width: '100%', height: '100%', margin: 0, cursor: 'pointer' };
const SWITCHED_OFF: CSSProperties = { opacity: 0.4, cursor: 'auto' };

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
}: KitProps<Styled<SliderProps>, { color?: string }>) {
  return (
    <View style={nativeStyle(style)}>
      <input
        type="range"
        min={0}
        max={1}
        step={step ?? 'any'}
        value={value}
        // A browser's own `disabled` would take the focus, though it may be back in a moment.
        aria-disabled={disabled}
        aria-label={aria['aria-label']}
        aria-valuetext={aria['aria-valuetext']}
        onPointerDown={disabled ? undefined : onSlidingStart}
        onChange={({ target, nativeEvent }) => {
          if (disabled) return;
          onValueChange?.(target.valueAsNumber);
          // A key moves it without a pointer that could be lifted.
          if (!(nativeEvent.target as Element).matches(':active')) {
            onSlidingComplete?.(target.valueAsNumber);
          }
        }}
        onPointerUp={({ currentTarget }) => {
          if (!disabled) onSlidingComplete?.(currentTarget.valueAsNumber);
        }}
        style={{
          ...WHOLE,
          ...(disabled && SWITCHED_OFF),
          accentColor: thumbTintColor ?? minimumTrackTintColor ?? style.color,
        }}
      />
    </View>
  );
}

/** The browser's own slider: it knows fingers, keys and screen readers. */
export const Slider = connectStyle('mavlin.ui.Slider')(PlainSlider);
