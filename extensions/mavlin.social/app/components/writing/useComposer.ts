import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { findLostAttachment } from '../../services/pickAttachment';
import { isBlank } from '../../state';
import { useAttachment } from './useAttachment';
import { useDraft } from './useDraft';
import { useWriting } from './useWriting';

interface Composition {
  /** Of the status on which it is a comment. */
  statusId?: number;
  inputRef?: RefObject<TextInput | null>;
}

/** What is being written: a text, and what goes with it. */
export function useComposer({ statusId, inputRef }: Composition = {}) {
  const { draft, change, discard } = useDraft(statusId);
  const writing = useWriting({ draft, change }, inputRef);
  const attaching = useAttachment({ draft, change });

  const findLost = useEffectEvent(async () => {
    const found = await findLostAttachment(statusId);
    if (found) attaching.choose(found);
  });

  useEffect(() => {
    findLost().catch(console.warn);
  }, []);

  return {
    ...writing,
    ...attaching,
    draft,
    isBlank: isBlank(draft),
    discard,
  };
}
