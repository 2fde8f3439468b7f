import { createAction } from '@reduxjs/toolkit';
import { ext } from '../ext';
import type { SocialDraft, SocialStatus, SocialUser } from './types';

type LegacyId = string | number;

/** Blocked members are stored on the device only. */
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

/** Without an id it clears all drafts for the wall, but not those of comments. */
export const clearDraft = createAction<string | undefined>('CLEAR_DRAFT');

/** The user has posted a status or comment, and the service has confirmed it. */
export const statusAdded = createAction(ext('STATUS_ADDED'), (status: SocialStatus) => ({
  payload: { status },
}));

/** A status was loaded on its own, and replaces the one in the state. */
export const statusLoaded = createAction(ext('STATUS_LOADED'), (status: SocialStatus) => ({
  payload: { status },
}));

export const statusDeleted = createAction(ext('STATUS_DELETED'), (status: SocialStatus) => ({
  payload: { status },
}));

/** `liked` is the new state according to the service. */
export const statusLiked = createAction(
  ext('STATUS_LIKED'),
  (statusId: number, user: SocialUser, liked: boolean) => ({ payload: { statusId, user, liked } }),
);

export const statusUnliked = createAction(
  ext('STATUS_UNLIKED'),
  (statusId: number, user: SocialUser, liked: boolean) => ({ payload: { statusId, user, liked } }),
);
