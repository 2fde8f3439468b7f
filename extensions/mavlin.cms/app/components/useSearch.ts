import { useEffect, useMemo, useState } from 'react';
import { debounce } from '@mavlin/core';
import type { SearchInputProps } from './SearchInput';

const TYPING_MS = 500;

export interface Search {
  /** What to look for: what stands in the field, as soon as the typing pauses. */
  text: string;
  /** What the `SearchInput` needs. */
  field: Pick<SearchInputProps, 'input' | 'onChangeText' | 'onClearPress'>;
}

/** A search that follows its field: when the typing pauses, and at once when the field is cleared. */
export function useSearch(pauseMs = TYPING_MS, initialText = ''): Search {
  const [input, setInput] = useState(initialText);
  const [text, setText] = useState(initialText);
  const setTextLater = useMemo(() => debounce(setText, pauseMs), [pauseMs]);

  useEffect(() => setTextLater.cancel, [setTextLater]);

  const onChangeText = (changed: string) => {
    setInput(changed);
    setTextLater(changed);
  };

  const onClearPress = () => {
    setTextLater.cancel();
    setInput('');
    setText('');
  };

  return { text, field: { input, onChangeText, onClearPress } };
}
