import type { ChangeEvent, CSSProperties } from 'react';
import { View } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { notBefore, schemeOn } from './dates';
import type { DateTimePickerProps } from './platformPairs';
import { nativeStyle, type KitProps } from './nativeStyle';

const twoDigits = (part: number) => String(part).padStart(2, '0');
const formatTime = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

const formatDay = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

const formatDayAndTime = (date: Date) => `${formatDay(date)}T${formatTime(date)}`;

/** Reads the text of the field. One that holds only a time keeps the day of `value`. */
function parse(text: string, value: Date): Date | undefined {
  // The browser gives no text while the date is incomplete.
  if (!text) return undefined;
  return new Date(text.includes('T') ? text : `${formatDay(value)}T${text}`);
}

// The padding belongs to the field, so that its focus ring surrounds the whole box.
const WITHOUT_PADDING = { paddingHorizontal: 0 };

function PlainDateTimePicker(props: KitProps<Styled<DateTimePickerProps>>) {
  const { style, value, mode = 'time', minimumDate, onValueChanged, 'aria-label': label } = props;
  const { color, fontFamily, fontSize, minHeight, borderRadius, backgroundColor } =
    style as CSSProperties;
  const format = mode === 'time' ? formatTime : formatDayAndTime;

  const onChange = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const chosen = parse(target.value, value);
    if (chosen) onValueChanged(chosen);
  };

  // Not in `onChange`: whoever types a year passes through earlier ones.
  const keepMinimum = () => {
    const possible = notBefore(value, minimumDate);
    if (possible !== value) onValueChanged(possible);
  };

  return (
    <View style={[nativeStyle(style), WITHOUT_PADDING]}>
      <input
        type={mode === 'time' ? 'time' : 'datetime-local'}
        aria-label={label}
        value={format(value)}
        min={minimumDate && format(minimumDate)}
        onChange={onChange}
        onBlur={keepMinimum}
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

/** The browser's own field for a time, or for a date with a time. */
export const DateTimePicker = connectStyle('mavlin.ui.DateTimePicker')(PlainDateTimePicker);
