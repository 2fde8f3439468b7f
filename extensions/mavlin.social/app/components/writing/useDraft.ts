import { useEffect, useRef, useState } from 'react';
import type { AppState } from '@mavlin/core';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { clearDraft, getSavedDraft, saveDraft, type SocialDraft } from '../../state';

/**
 * What was left unsent the last time. Whatever leads away from the screen, what it was last told to `keep` is there again
 * the next time, unless it was told to `forget`.
 */
export function useDraft() {
  const dispatch = useDispatch(), { getState } = useStore<AppState>(), saved = useSelector(getSavedDraft), [draft] = useState(saved);
  const unsent = useRef<SocialDraft | null>(null), isOver = useRef(false);
  useEffect(() => {
    dispatch(clearDraft());
    return () => { if (unsent.current && !isOver.current) dispatch(saveDraft(unsent.current)); };
  }, [dispatch]);
  return {
    draft,
    keep: (writing: SocialDraft | null) => { unsent.current = writing; },
    forget: () => {
      isOver.current = true;
      // What has been sent only after she left the screen is a draft by now.
      if (getSavedDraft(getState()) === unsent.current) dispatch(clearDraft());
    },
  };
}
