import { memo, useRef } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Icon, TextInput, View } from '@mavlin/ui';
import { ext } from '../ext';
import { useAnnouncedResult, type SearchResult } from './useAnnouncedResult';

export interface SearchInputProps {
  input: string;
  onChangeText: (text: string) => void;
  onClearPress: () => void;
  /** The result of the search, announced to screen readers. Made by `getSearchResult`. */
  found?: SearchResult;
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
  const inputRef = useRef<NativeTextInput>(null);
  useAnnouncedResult(input, found);

  // The pressed button disappears, so the focus has to move. The user probably types something
  // else.
  const clear = () => {
    onClearPress();
    inputRef.current?.focus();
  };

  return (
    <View style={style.container}>
      <View styleName="horizontal v-center h-center" style={style.searchBackground}>
        <Icon name="search" style={style.searchIcon} />
        <TextInput
          ref={inputRef}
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
