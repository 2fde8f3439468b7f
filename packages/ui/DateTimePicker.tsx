import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Text, type TextStyle } from 'react-native';
import { platform } from '@mavlin/device';
import { connectStyle, type Styled } from '@mavlin/theme';
import { notBefore, schemeOn } from './dates';
import type { DateTimePickerProps } from './platformPairs';
import { Touchable } from './Touchable';
import { nativeStyle, type KitProps } from './nativeStyle';

type Question = Pick<DateTimePickerProps, 'value' | 'minimumDate' | 'onValueChanged'>;

const askTime = ({ value, minimumDate, onValueChanged }: Question): void => {
  DateTimePickerAndroid.open({
    mode: 'time',
    value,
    onValueChange: (_event, time) => {
      onValueChanged(notBefore(time, minimumDate));
    },
  });
};

/** Android asks for the day first, and then for the time on it. */
const askDayAndTime = ({ value, minimumDate, onValueChanged }: Question): void => {
  const ask = (day: Date) => {
    const chosen = new Date(
      day.getFullYear(),
      day.getMonth(),
      day.getDate(),
      value.getHours(),
      value.getMinutes(),
    );
    askTime({ value: chosen, minimumDate, onValueChanged });
  };

  DateTimePickerAndroid.open({
    mode: 'date',
    value,
    minimumDate,
    onValueChange: (_event, day) => {
      ask(day);
    },
  });
};

const lettersOf = ({ color, fontFamily, fontSize }: TextStyle): TextStyle => ({
  color,
  fontFamily,
  fontSize,
});

function PlainDateTimePicker(props: KitProps<Styled<DateTimePickerProps>>) {
  const {
    style,
    value,
    mode = 'time',
    text,
    minimumDate,
    onValueChanged,
    'aria-label': label,
  } = props;
  if (platform === 'ios') {
    return (
      <NativePicker
        accessibilityLabel={label}
        mode={mode}
        display="compact"
        themeVariant={schemeOn(style.backgroundColor)}
        value={value}
        minimumDate={minimumDate}
        onValueChange={(_event, chosen) => onValueChanged(chosen)}
      />
    );
  }

  return (
    <Touchable
      aria-label={`${label}, ${text}`}
      onPress={() => (mode === 'time' ? askTime : askDayAndTime)(props)}
      style={nativeStyle(style)}
    >
      <Text style={lettersOf(nativeStyle(style))}>{text}</Text>
    </Touchable>
  );
}

/** The phone's own way to choose a time, or a day with its time. */
export const DateTimePicker = connectStyle('mavlin.ui.DateTimePicker')(PlainDateTimePicker);
