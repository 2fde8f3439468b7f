import { memo, useRef } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Icon, TextInput, View } from '@mavlin/ui';
import { ext } from '../ext';
import { useSayingFound, type Found } from './useSayingFound';

export interface SearchInputProps {
  input: string;
  onChangeText: (text: string) => void;
  onClearPress: () => void;
  /** What the search has found, as soon as it has ended: see `foundIn`. */
  found?: Found;
  onFocus?: () => void;
  autoFocus?: boolean;
  placeholder?: string;
  style: {
    container?: Style;
    searchBackground?: Style;
    searchIcon?: Style;
    searchTextInput?: Style;
    clearSearchContainer?: Style;
    clearSearchIcon?: Style;
  };
}

function PlainSearchInput({
  input,
  onChangeText,
  onClearPress,
  found,
  onFocus,
  autoFocus,
  placeholder = I18n.t(ext('searchPlaceholder')),
  style,
}: SearchInputProps) {
  const field = useRef<NativeTextInput>(null);
  useSayingFound(input, found);

  // Who clears the field wants to write something else, and the button that had the focus is gone.
  const clear = () => {
    onClearPress();
    field.current?.focus();
  };

  return (
    <View style={style.container}>
      <View styleName="horizontal v-center h-center" style={style.searchBackground}>
        <Icon name="search" style={style.searchIcon} />
        <TextInput
          ref={field}
          value={input}
          onChangeText={onChangeText}
          onFocus={onFocus}
          autoFocus={autoFocus}
          placeholder={placeholder}
          autoCorrect={false}
          returnKeyType="done"
          highlightOnFocus={false}
          style={style.searchTextInput}
        />
        <View styleName="horizontal v-center h-end" style={style.clearSearchContainer}>
          {!!input && (
            <Button styleName="clear" onPress={clear} aria-label={I18n.t(ext('clearSearchButton'))}>
              <Icon name="clear-text" style={style.clearSearchIcon} />
            </Button>
          )}
        </View>
      </View>
    </View>
  );
}

export const SearchInput = memo(connectStyle(ext('SearchInput'))(PlainSearchInput));
