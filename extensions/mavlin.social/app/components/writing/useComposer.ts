import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { findLostAttachment } from '../../services/pickAttachment';
import type { PostAttachment } from '../../state';
import { useAttachment } from './useAttachment';
import { useDraft } from './useDraft';
import { useWriting } from './useWriting';

interface Composition {
  /** Of the status on which it is a comment. */
  statusId?: number;
  isPosting: boolean;
  /** Chosen before she came here. */
  chosen?: PostAttachment;
  inputRef?: RefObject<TextInput | null>;
}

/**
 * What is being written: a text, and what goes with it. It begins with what was left unsent the
 * last time, and is kept for the next time until it has been posted.
 */
export function useComposer({ statusId, isPosting, chosen, inputRef }: Composition) {
  const { draft, keep, forget, rescue } = useDraft(statusId);
  const { written, mentions, clear, ...writing } = useWriting(draft, inputRef);
  const attaching = useAttachment(chosen ?? draft?.attachment);
  const { attachment, choose, remove } = attaching;

  const findLost = useEffectEvent(async () => {
    const found = await findLostAttachment(statusId);
    if (found) choose(found);
  });

  useEffect(() => {
    findLost().catch(console.warn);
  }, []);

  const isBlank = !written.trim() && !attachment;
  const unsent = { statusText: written, attachment, mentions };

  useEffect(() => {
    keep(isBlank ? null : unsent, isPosting);
  });

  return {
    ...writing,
    ...attaching,
    written,
    isBlank,
    forget,
    /** For what could not be sent. */
    rescue: () => {
      rescue(unsent);
    },
    clear: () => {
      clear();
      remove();
    },
  };
}
