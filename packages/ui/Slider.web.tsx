import type { ChangeEvent, CSSProperties } from 'react';
import { View } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import type { SliderProps } from './platformPairs';
import { nativeStyle, type KitProps } from './nativeStyle';

const FILL: CSSProperties = { width: '100%', height: '100%', margin: 0, cursor: 'pointer' };
const DISABLED: CSSProperties = { opacity: 0.4, cursor: 'auto' };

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
  const onChange = ({ target, nativeEvent }: ChangeEvent<HTMLInputElement>) => {
    if (disabled) return;
    onValueChange?.(target.valueAsNumber);

    // A key press moves the slider without a pointer, so no `onPointerUp` follows.
    const isDragged = (nativeEvent.target as Element).matches(':active');
    if (!isDragged) onSlidingComplete?.(target.valueAsNumber);
  };

  return (
    <View style={nativeStyle(style)}>
      <input
        type="range"
        min={0}
        max={1}
        step={step ?? 'any'}
        value={value}
        // Not `disabled`: that would take the focus away, and many are disabled only for a moment.
        aria-disabled={disabled}
        aria-label={aria['aria-label']}
        aria-valuetext={aria['aria-valuetext']}
        onPointerDown={disabled ? undefined : onSlidingStart}
        onChange={onChange}
        onPointerUp={({ currentTarget }) => {
          if (!disabled) onSlidingComplete?.(currentTarget.valueAsNumber);
        }}
        style={{
          ...FILL,
          ...(disabled && DISABLED),
          accentColor: thumbTintColor ?? minimumTrackTintColor ?? style.color,
        }}
      />
    </View>
  );
}

/** The browser's own slider, which works by touch, by keyboard and with screen readers. */
export const Slider = connectStyle('mavlin.ui.Slider')(PlainSlider);
