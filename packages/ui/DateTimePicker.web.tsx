import type { CSSProperties } from 'react';
import { View } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { notBefore, schemeOn } from './dates';
import type { DateTimePickerProps } from './platformPairs';
import { nativeStyle, type KitProps } from './nativeStyle';

const two = (part: number) => String(part).padStart(2, '0');
const timeOf = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

const dayAndTimeOf = (date: Date) =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}T${timeOf(date)}`;

function read(text: string, value: Date): Date | undefined {
  // While she types a part of it, there is no time.
  if (!text) return undefined;
  return new Date(text.includes('T') ? text : `${dayAndTimeOf(value).slice(0, 11)}${text}`);
}

// The gap belongs to the field, so that its focus ring goes around the whole box.
const WITHOUT_GAP = { paddingHorizontal: 0 };

function PlainDateTimePicker(props: KitProps<Styled<DateTimePickerProps>>) {
  const { style, value, mode = 'time', minimumDate, onValueChanged, 'aria-label': label } = props;
  const { color, fontFamily, fontSize, minHeight, borderRadius, backgroundColor } =
    style as CSSProperties;
  const write = mode === 'time' ? timeOf : dayAndTimeOf;

  return (
    <View style={[nativeStyle(style), WITHOUT_GAP]}>
      <input
        type={mode === 'time' ? 'time' : 'datetime-local'}
        aria-label={label}
        value={write(value)}
        min={minimumDate && write(minimumDate)}
        onChange={({ target }) => {
          const chosen = read(target.value, value);
          if (chosen) onValueChanged(chosen);
        }}
        // Not before: on the way to a year she types others.
        onBlur={() => {
          const possible = notBefore(value, minimumDate);
          if (possible !== value) onValueChanged(possible);
        }}
        style={{
          color,
          fontFamily,
          fontSize,
          minHeight,
          borderRadius,
          padding: `0 ${style.paddingHorizontal}px`,
          border: 0,
          background: 'none',
          colorScheme: schemeOn(backgroundColor),
        }}
      />
    </View>
  );
}

/** The browser's own field for a time, or for a day with its time. */
export const DateTimePicker = connectStyle('mavlin.ui.DateTimePicker')(PlainDateTimePicker);
