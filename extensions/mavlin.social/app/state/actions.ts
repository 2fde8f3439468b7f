import { createAction } from '@reduxjs/toolkit';
import { ext } from '../ext';
import type { SocialDraft, SocialStatus, SocialUser } from './types';

type LegacyId = string | number;

/** Blocking happens on this device alone: no service learns of it. */
export const blockUser = createAction(
  'BLOCK_USER',
  (userId: LegacyId, currentUserId: LegacyId) => ({
    payload: { userId: String(userId), currentUserId: String(currentUserId) },
  }),
);

export const unblockUser = createAction(
  'UNBLOCK_USER',
  (userId: LegacyId, currentUserId: LegacyId) => ({
    payload: { userId: String(userId), currentUserId: String(currentUserId) },
  }),
);

export const saveDraft = createAction<SocialDraft>('SAVE_DRAFT');

/** Without an id it clears all that was written for the wall. Comments stay. */
export const clearDraft = createAction<string | undefined>('CLEAR_DRAFT');

/** She has written it, on the wall or as a comment, and the service has it. */
export const statusAdded = createAction(ext('STATUS_ADDED'), (status: SocialStatus) => ({
  payload: { status },
}));

/** This is how it stands now. */
export const statusLoaded = createAction(ext('STATUS_LOADED'), (status: SocialStatus) => ({
  payload: { status },
}));

export const statusDeleted = createAction(ext('STATUS_DELETED'), (status: SocialStatus) => ({
  payload: { status },
}));

/** `liked` is what the service says of it now. */
export const statusLiked = createAction(
  ext('STATUS_LIKED'),
  (statusId: number, user: SocialUser, liked: boolean) => ({ payload: { statusId, user, liked } }),
);

export const statusUnliked = createAction(
  ext('STATUS_UNLIKED'),
  (statusId: number, user: SocialUser, liked: boolean) => ({ payload: { statusId, user, liked } }),
);
