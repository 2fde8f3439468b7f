import { BLOCK_USER, CLEAR_DRAFT, SAVE_DRAFT, UNBLOCK_USER } from './constants';
import type { SocialDraft } from './types';

type LegacyId = string | number;

/** Blocking happens on this device alone: no service learns of it. */
export const blockUser = (userId: LegacyId, currentUserId: LegacyId) => ({ type: BLOCK_USER, payload: { userId: String(userId), currentUserId: String(currentUserId) } });
export const unblockUser = (userId: LegacyId, currentUserId: LegacyId) => ({ type: UNBLOCK_USER, payload: { userId: String(userId), currentUserId: String(currentUserId) } });

export const saveDraft = (draft: SocialDraft) => ({ type: SAVE_DRAFT, payload: draft });
export const clearDraft = () => ({ type: CLEAR_DRAFT });
