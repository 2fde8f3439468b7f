import { useEffect, useMemo, useState } from 'react';
import { debounce } from '@mavlin/core';
import type { SearchInputProps } from './SearchInput';

const DEBOUNCE_MS = 500;

export interface Search {
  /** The text to search for: that of the field, updated when the user stops typing. */
  text: string;
  /** The props of the `SearchInput`. */
  field: Pick<SearchInputProps, 'input' | 'onChangeText' | 'onClearPress'>;
}

/** The state of a search field with a debounced text. Clearing the field takes effect at once. */
export function useSearch(debounceMs = DEBOUNCE_MS, initialText = ''): Search {
  const [input, setInput] = useState(initialText);
  const [text, setText] = useState(initialText);
  const setTextDebounced = useMemo(() => debounce(setText, debounceMs), [debounceMs]);

  useEffect(() => setTextDebounced.cancel, [setTextDebounced]);

  const onChangeText = (newInput: string) => {
    setInput(newInput);
    setTextDebounced(newInput);
  };

  const onClearPress = () => {
    setTextDebounced.cancel();
    setInput('');
    setText('');
  };

  return { text, field: { input, onChangeText, onClearPress } };
}
