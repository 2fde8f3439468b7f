import { useCallback, useState } from 'react';
import type { AppDispatch, AppState } from '@mavlin/core';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { changeDraft, findDraftId } from '../../services/drafts';
import { clearDraft, getDraft, type SocialDraft } from '../../state';

export interface Writing {
  readonly draft: SocialDraft;
  readonly change: (changes: Partial<SocialDraft>) => void;
}

const NOTHING: SocialDraft = { statusText: '' };

/**
 * What is being written on the wall, or as a comment on one status. It begins with what was left
 * unsent there the last time.
 */
export function useDraft(statusId?: number) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<AppState>();
  // It stays the same one: another, which could not be sent, may come back meanwhile.
  const [id] = useState(() => findDraftId(getState(), statusId));
  const draft = useSelector((state: AppState) => getDraft(state, id)) ?? NOTHING;

  const change = useCallback(
    (changes: Partial<SocialDraft>) => {
      dispatch(changeDraft(id, { ...changes, statusId }));
    },
    [dispatch, id, statusId],
  );

  const discard = () => {
    dispatch(clearDraft(id));
  };

  return { draft, change, discard };
}
