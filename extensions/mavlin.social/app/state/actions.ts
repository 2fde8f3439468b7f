import { BLOCK_USER, CLEAR_DRAFT, SAVE_DRAFT, UNBLOCK_USER } from './constants';
import type { SocialDraft } from './types';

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

export const clearDraft = (statusId?: number) => ({ type: CLEAR_DRAFT, statusId });
