import { useCallback, useRef, useState } from 'react';
import type { AppDispatch, AppState } from '@mavlin/core';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { changeDraft, findDraftId } from '../../services/drafts';
import { clearDraft, getDraft, type SocialDraft } from '../../state';

export interface EditableDraft {
  readonly draft: SocialDraft;
  readonly change: (changes: Partial<SocialDraft>) => void;
}

const EMPTY: SocialDraft = { statusText: '' };

/**
 * The draft of a status, or of a comment on one. Continues with the latest unsent draft, if there
 * is one.
 */
export function useDraft(statusId?: number) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<AppState>();
  // Kept in state, so that it doesn't switch to another draft that fails to be sent meanwhile.
  const [id] = useState(() => findDraftId(getState(), statusId));
  const draft = useSelector((state: AppState) => getDraft(state, id)) ?? EMPTY;
  const isDiscarded = useRef(false);

  const change = useCallback(
    (changes: Partial<SocialDraft>) => {
      // A film that she had chosen for it may still arrive.
      if (isDiscarded.current) return;
      dispatch(changeDraft(id, { ...changes, statusId }));
    },
    [dispatch, id, statusId],
  );

  const discard = () => {
    isDiscarded.current = true;
    dispatch(clearDraft(id));
  };

  return { draft, change, discard };
}
