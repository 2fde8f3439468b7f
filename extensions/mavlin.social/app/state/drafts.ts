import { restoreState, type AppState, type UnknownAction } from '@mavlin/core';
import { mapReducers } from '@mavlin/reducers';
import { isRecord } from '@mavlin/vorsa-io';
import { getUser } from 'mavlin.auth';
import { ext } from '../ext';
import { clearDraft, saveDraft } from './actions';
import { savedPart } from './savedPart';
import type { Mentions, SocialDraft, SocialState } from './types';

type Drafts = SocialState['statusDrafts'];
type CommentDrafts = SocialState['commentDrafts'];

/** As it was saved, without its picture: the file may be gone by now. */
function readDraft(saved: unknown): SocialDraft | null {
  if (!isRecord(saved) || typeof saved['statusText'] !== 'string') return null;
  const { id, statusText, mentions, ownerId } = saved;

  return {
    statusText,
    ...(typeof id === 'string' && { id }),
    ...(isRecord(mentions) && { mentions: mentions as Mentions }),
    ...(typeof ownerId === 'string' && { ownerId }),
  };
}

const readDrafts = (saved: unknown): Drafts =>
  Array.isArray(saved) ? saved.map(readDraft).filter((draft) => draft !== null) : [];

/** The one that was saved last comes first. */
function drafts(state: Drafts = [], action: UnknownAction): Drafts {
  if (!saveDraft.match(action) && !clearDraft.match(action)) return state;
  const others = state.filter(({ id }) => id !== action.payload.id);
  if (saveDraft.match(action)) return [action.payload, ...others];
  return others.length < state.length ? others : state;
}

/** The status that a draft comments on; none for one that is meant for the wall. */
const statusIdOf = (action: UnknownAction): number | undefined =>
  saveDraft.match(action) || clearDraft.match(action) ? action.meta.statusId : undefined;

export function statusDrafts(state: Drafts = [], action: UnknownAction): Drafts {
  if (restoreState.match(action)) return readDrafts(savedPart(action, 'statusDrafts'));
  return statusIdOf(action) === undefined ? drafts(state, action) : state;
}

const draftsByStatus = mapReducers(statusIdOf, () => drafts);

export function commentDrafts(state: CommentDrafts = {}, action: UnknownAction): CommentDrafts {
  if (!restoreState.match(action)) return draftsByStatus(state, action);
  const saved = savedPart(action, 'commentDrafts');
  return isRecord(saved)
    ? Object.fromEntries(Object.entries(saved).map(([id, one]) => [id, readDrafts(one)]))
    : {};
}

/**
 * What the one who is signed in has written for the wall and not sent, or as a comment on one
 * status. What another member has left on this device is nobody else's business.
 */
export function getSavedDraft(state: AppState, statusId?: number): SocialDraft | null {
  const { statusDrafts: onWall, commentDrafts: comments } = state[ext()];
  const found = statusId === undefined ? onWall : comments[statusId];
  const userId = getUser(state)?.id;

  return found?.find(({ ownerId }) => !ownerId || ownerId === userId) ?? null;
}
