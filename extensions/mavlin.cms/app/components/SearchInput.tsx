import { memo, useEffect } from 'react';
import { I18n } from '@mavlin/core';
import { announce } from '@mavlin/device';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Icon, TextInput, View } from '@mavlin/ui';
import { ext } from '../ext';

export interface SearchInputProps {
  input: string;
  onChangeText: (text: string) => void;
  onClearPress: () => void;
  /** How many the search has found, as soon as it has ended. */
  found?: number;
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

/** Until then the list may still be the one from before. */
const SEARCH_BEGINS_MS = 300;

/** Who can't see it hears what has come below the field in which she writes. */
function useSayingFound(found?: number): void {
  useEffect(() => {
    if (found === undefined) return undefined;

    const timer = setTimeout(() => {
      const words = found ? 'searchResultsText' : 'noSearchResultsText';
      announce(I18n.t(ext(words), { count: found }));
    }, SEARCH_BEGINS_MS);

    return () => {
      clearTimeout(timer);
    };
  }, [found]);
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
  useSayingFound(found);

  return (
    <View style={style.container}>
      <View styleName="horizontal v-center h-center" style={style.searchBackground}>
        <Icon name="search" style={style.searchIcon} />
        <TextInput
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
            <Button
              styleName="clear"
              onPress={onClearPress}
              aria-label={I18n.t(ext('clearSearchButton'))}
            >
              <Icon name="clear-text" style={style.clearSearchIcon} />
            </Button>
          )}
        </View>
      </View>
    </View>
  );
}

export const SearchInput = memo(connectStyle(ext('SearchInput'))(PlainSearchInput));
