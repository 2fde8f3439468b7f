import { useCallback, useEffect, useRef, useState } from 'react';
import type { AppState } from '@mavlin/core';
import { onAppState, onLeave, randomId } from '@mavlin/device';
import { getUser, isRegistered } from 'mavlin.auth';
import { useDispatch, useStore } from 'react-redux';
import { clearDraft, getSavedDraft, saveDraft, type SocialDraft } from '../../state';

const getOwnerId = (state: AppState) => (isRegistered(state) ? getUser(state)?.id : undefined);

/**
 * What was left unsent the last time, on the wall or as a comment on one status. Whatever leads
 * away from the screen, or ends the app, what it was last told to `keep` is there again the next
 * time, unless it was told to `forget`. A post that fails once she has left lies beside what she
 * has written since: she finds the one, and when that is sent, the other.
 */
export function useDraft(statusId?: number) {
  const dispatch = useDispatch();
  const { getState } = useStore<AppState>();
  const [draft] = useState(() => getSavedDraft(getState(), statusId));
  const [id] = useState(() => (draft ? draft.id : randomId()));
  const isSaved = useRef(!!draft);
  const unsent = useRef<SocialDraft | null>(null);
  const isSending = useRef(false);
  const ownerId = useRef<string>(undefined);
  const isOver = useRef(false);
  const hasLeft = useRef(false);

  // As long as she is here, it stands in its field alone: else it could be sent twice.
  const take = useCallback(() => {
    if (!isSaved.current) return;
    isSaved.current = false;
    dispatch(clearDraft(statusId, id));
  }, [dispatch, statusId, id]);

  useEffect(() => {
    const save = () => {
      if (!unsent.current || isOver.current) return;
      isSaved.current = true;
      dispatch(saveDraft(unsent.current, statusId));
    };

    take();
    const stopLeaving = onLeave(save);
    // Phones end apps in the background without a word.
    const stopWatching = onAppState((state) => {
      if (state === 'active') take();
      else save();
    });

    return () => {
      stopLeaving();
      stopWatching();
      hasLeft.current = true;
      // Whoever comes back while it is being sent would send it again.
      if (!isSending.current) save();
    };
  }, [dispatch, statusId, take]);

  /** Who logs out with a text on the screen leaves it to nobody else. */
  const sign = (writing: SocialDraft): SocialDraft => {
    ownerId.current ??= getOwnerId(getState());
    return { ...writing, id, ownerId: ownerId.current };
  };

  return {
    draft,
    /** What stands in the field now, and whether it is being sent. */
    keep: (writing: SocialDraft | null, isBeingSent: boolean) => {
      unsent.current = writing && sign(writing);
      isSending.current = isBeingSent;
      // It may have been sent while the app was in the background.
      if (!writing) take();
    },
    forget: () => {
      isOver.current = true;
      take();
    },
    /** For what could not be sent. As long as she is there, it still stands in its field. */
    rescue: (writing: SocialDraft) => {
      if (hasLeft.current) dispatch(saveDraft(sign(writing), statusId));
    },
  };
}
