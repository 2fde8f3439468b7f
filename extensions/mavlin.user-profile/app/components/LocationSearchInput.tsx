import { connectStyle, type Style } from '@mavlin/theme';
import { Icon, Spinner, TextInput, View } from '@mavlin/ui';
import { ext } from '../ext';
import { text } from '../texts';

interface LocationSearchInputProps {
  value: string;
  isBusy: boolean;
  onChangeText: (text: string) => void;
  style: { input?: Style; inputIcon?: Style };
}

function PlainLocationSearchInput({
  value,
  isBusy,
  onChangeText,
  style,
}: LocationSearchInputProps) {
  return (
    <View>
      <TextInput
        value={value}
        onChangeText={onChangeText}
        placeholder={text('locationInputPlaceholder')}
        autoCorrect={false}
        autoFocus
        returnKeyType="done"
        style={style.input}
      />
      <View style={style.inputIcon}>{isBusy ? <Spinner /> : <Icon name="search" />}</View>
    </View>
  );
}

/** The search field for places. */
export const LocationSearchInput = connectStyle(ext('LocationSearchInput'))(
  PlainLocationSearchInput,
);
