import type { AppState, Thunk } from '@mavlin/core';
import { randomId } from '@mavlin/device';
import { getUser, isRegistered } from 'mavlin.auth';
import {
  getDraft,
  getSavedDraft,
  idOf,
  saveDraft,
  type PostAttachment,
  type SocialDraft,
} from '../state';

/** Of what was left unsent on the wall or as a comment on a status, or else of something new. */
export function findDraftId(state: AppState, statusId?: number): string {
  const saved = getSavedDraft(state, statusId);
  return saved ? idOf(saved) : randomId();
}

const getWriterId = (state: AppState) => (isRegistered(state) ? getUser(state)?.id : undefined);

/** Changes a draft, or begins it. */
export const changeDraft =
  (id: string, change: Partial<SocialDraft>): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    const draft = { statusText: '', ...getDraft(state, id), ...change, id };
    // Who logs out with a text on the screen leaves it to nobody else.
    const ownerId = draft.ownerId ?? getWriterId(state);
    dispatch(saveDraft({ ...draft, ownerId }));
  };

/** With another picture it is another post, which nobody has sent yet. */
export const newAttachment = (attachment?: PostAttachment): Partial<SocialDraft> => ({
  attachment,
  sentAt: undefined,
});

/** A picture that she chooses on the wall goes with what she has left unsent there. */
export const attachToDraft =
  (attachment: PostAttachment): Thunk =>
  (dispatch, getState) => {
    dispatch(changeDraft(findDraftId(getState()), newAttachment(attachment)));
  };
