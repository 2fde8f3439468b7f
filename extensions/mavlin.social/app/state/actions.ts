import {
  BLOCK_USER,
  CLEAR_DRAFT,
  POST_UNANSWERED,
  SAVE_DRAFT,
  STATUS_ADDED,
  STATUS_DELETED,
  STATUS_LIKED,
  STATUS_LOADED,
  STATUS_UNLIKED,
  UNBLOCK_USER,
} from './constants';
import type { SocialDraft, SocialStatus, SocialUser, UnansweredPost } from './types';

type LegacyId = string | number;

/** Blocking happens on this device alone: no service learns of it. */
export const blockUser = (userId: LegacyId, currentUserId: LegacyId) => ({
  type: BLOCK_USER,
  payload: { userId: String(userId), currentUserId: String(currentUserId) },
});

export const unblockUser = (userId: LegacyId, currentUserId: LegacyId) => ({
  type: UNBLOCK_USER,
  payload: { userId: String(userId), currentUserId: String(currentUserId) },
});

/** With the id of a status it is a comment on that one. */
export const saveDraft = (draft: SocialDraft, statusId?: number) => ({
  type: SAVE_DRAFT,
  payload: draft,
  statusId,
});

export const clearDraft = (statusId?: number, id?: string) => ({
  type: CLEAR_DRAFT,
  payload: { id },
  statusId,
});

/** She has written it, on the wall or as a comment, and the service has it. */
export const statusAdded = (status: SocialStatus) => ({ type: STATUS_ADDED, payload: { status } });

/** This is how it stands now. */
export const statusLoaded = (status: SocialStatus) => ({
  type: STATUS_LOADED,
  payload: { status },
});

export const statusDeleted = (status: SocialStatus) => ({
  type: STATUS_DELETED,
  payload: { status },
});

/** `liked` is what the service says of it now. */
export const statusLiked = (statusId: number, user: SocialUser, liked: boolean) => ({
  type: STATUS_LIKED,
  payload: { statusId, user, liked },
});

export const statusUnliked = (statusId: number, user: SocialUser, liked: boolean) => ({
  type: STATUS_UNLIKED,
  payload: { statusId, user, liked },
});

/** Nobody knows whether it has arrived. */
export const postUnanswered = (post: UnansweredPost) => ({ type: POST_UNANSWERED, payload: post });
