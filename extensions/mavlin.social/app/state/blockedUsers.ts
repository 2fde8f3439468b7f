import { restoreState, type AppState, type UnknownAction } from '@mavlin/core';
import { isRecord } from '@mavlin/values';
import { getUser } from 'mavlin.auth';
import { ext } from '../ext';
import { blockUser, unblockUser } from './actions';
import { keepLoadingState } from './loadingState';
import { savedPart } from './savedPart';
import type { SocialState } from './types';

type BlockedUsers = SocialState['blockedUsers'];

const isIdList = (entry: [string, unknown]): entry is [string, readonly string[]] =>
  Array.isArray(entry[1]) && entry[1].every((id) => typeof id === 'string');

const readBlockedUsers = (saved: unknown): BlockedUsers =>
  isRecord(saved) ? Object.fromEntries(Object.entries(saved).filter(isIdList)) : {};

export function blockedUsers(state: BlockedUsers = {}, action: UnknownAction): BlockedUsers {
  if (restoreState.match(action)) return readBlockedUsers(savedPart(action, 'blockedUsers'));
  const isBlocked = blockUser.match(action);
  if (!isBlocked && !unblockUser.match(action)) return state;
  const { userId, currentUserId } = action.payload;
  // Nobody can hide from herself.
  if (isBlocked && userId === currentUserId) return state;
  const others = (state[currentUserId] ?? []).filter((id) => id !== userId);

  return { ...state, [currentUserId]: isBlocked ? [...others, userId] : others };
}

const NOBODY: readonly string[] = [];

export const getBlockedUsers = (state: AppState): BlockedUsers => state[ext()].blockedUsers;

/** Whom the one who is signed in doesn't want to see. */
export const getBlockedUsersIds = (state: AppState): readonly string[] =>
  getBlockedUsers(state)[String(getUser(state)?.legacyId)] ?? NOBODY;

const lastFiltered = new WeakMap<object, { ids: readonly string[]; rest: readonly unknown[] }>();

/**
 * A list without what belongs to blocked members: the same one until the list or the blocked
 * members change, and standing as the list does.
 */
export function filterBlockedUsers<T>(
  state: AppState,
  list: readonly T[],
  legacyIdOf: (entry: T) => unknown,
): readonly T[] {
  const ids = getBlockedUsersIds(state);
  const last = lastFiltered.get(list);
  if (last?.ids === ids) return last.rest as readonly T[];
  const rest = ids.length ? list.filter((entry) => !ids.includes(String(legacyIdOf(entry)))) : list;
  lastFiltered.set(list, { ids, rest });

  return keepLoadingState(list, rest);
}
