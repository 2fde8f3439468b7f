import { useEffect, useMemo, useState } from 'react';
import { debounce } from '@mavlin/core';

export interface Search {
  /** What stands in the field. */
  input: string;
  /** What is looked for: the input, as soon as the typing pauses. */
  text: string;
  change: (input: string) => void;
  clear: () => void;
}

export function useSearch(pauseMs: number): Search {
  const [input, setInput] = useState('');
  const [text, setText] = useState('');
  const setTextLater = useMemo(() => debounce(setText, pauseMs), [pauseMs]);

  useEffect(() => setTextLater.cancel, [setTextLater]);

  return {
    input,
    text,
    change: (changed) => {
      setInput(changed);
      setTextLater(changed.trim());
    },
    clear: () => {
      setTextLater.cancel();
      setInput('');
      setText('');
    },
  };
}
