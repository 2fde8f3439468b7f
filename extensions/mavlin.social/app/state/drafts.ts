import { isRestoreAction, type AppState, type UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import { isRecord } from '@mavlin/vorsa-io';
import { getUser } from 'mavlin.auth';
import { ext } from '../ext';
import { CLEAR_DRAFT, SAVE_DRAFT } from './constants';
import { savedPart } from './savedPart';
import type { Mentions, SocialDraft, SocialState } from './types';

type Draft = SocialDraft | null;
type CommentDrafts = SocialState['commentDrafts'];

/** As it was saved, without its picture: the file may be gone by now. */
function readDraft(saved: unknown): Draft {
  if (!isRecord(saved) || typeof saved['statusText'] !== 'string') return null;
  const { statusText, mentions, ownerId } = saved;

  return {
    statusText,
    ...(isRecord(mentions) && { mentions: mentions as Mentions }),
    ...(typeof ownerId === 'string' && { ownerId }),
  };
}

function draft(state: Draft = null, { type, payload }: UnknownAction): Draft {
  if (type === SAVE_DRAFT) return payload as Draft;
  return type === CLEAR_DRAFT ? null : state;
}

export function statusDraft(state: Draft = null, action: UnknownAction): Draft {
  if (isRestoreAction(action)) return readDraft(savedPart(action, 'statusDraft'));
  return action['statusId'] === undefined ? draft(state, action) : state;
}

const draftsById = mapReducers('statusId', () => draft);

export function commentDrafts(state: CommentDrafts = {}, action: UnknownAction): CommentDrafts {
  if (!isRestoreAction(action)) return draftsById(state, action);
  const saved = savedPart(action, 'commentDrafts');
  return isRecord(saved)
    ? Object.fromEntries(Object.entries(saved).map(([id, one]) => [id, readDraft(one)]))
    : {};
}

/**
 * What the one who is signed in has written for the wall and not sent, or as a comment on one
 * status. What another member has left on this device is nobody else's business.
 */
export function getSavedDraft(state: AppState, statusId?: number): Draft {
  const { statusDraft: onWall, commentDrafts: comments } = state[ext()];
  const found = statusId === undefined ? onWall : comments[statusId];
  const isHers = !found?.ownerId || found.ownerId === getUser(state)?.id;

  return found && isHers ? found : null;
}
