import { useEffect, useRef, useState } from 'react';
import type { AppState } from '@mavlin/core';
import { useDispatch, useStore } from 'react-redux';
import { clearDraft, getSavedDraft, saveDraft, type SocialDraft } from '../../state';

/**
 * What was left unsent the last time, on the wall or as a comment on one status. Whatever leads
 * away from the screen, what it was last told to `keep` is there again the next time, unless it was
 * told to `forget`.
 */
export function useDraft(statusId?: number) {
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const [draft] = useState(() => getSavedDraft(getState(), statusId));
  const unsent = useRef<SocialDraft | null>(null);
  const isOver = useRef(false);
  const hasLeft = useRef(false);

  useEffect(() => {
    dispatch(clearDraft(statusId));
    return () => {
      hasLeft.current = true;
      if (unsent.current && !isOver.current) dispatch(saveDraft(unsent.current, statusId));
    };
  }, [dispatch, statusId]);

  return {
    draft,
    /** Nothing, while it is being sent: whoever comes back meanwhile would send it again. */
    keep: (writing: SocialDraft | null) => {
      unsent.current = writing;
    },
    forget: () => {
      isOver.current = true;
    },
    /** For what could not be sent. As long as she is there, it still stands in its field. */
    rescue: (writing: SocialDraft) => {
      if (hasLeft.current) dispatch(saveDraft(writing, statusId));
    },
  };
}
