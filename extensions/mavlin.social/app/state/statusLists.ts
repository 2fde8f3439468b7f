import type { SliceReducer } from '@mavlin/core';
import {
  canHandleAction,
  cloneStatus,
  CREATE_SUCCESS,
  getStatus,
  isAppendMode,
  LOAD_ERROR,
  LOAD_REQUEST,
  LOAD_SUCCESS,
  REFERENCE_STATUS,
  resource,
  setStatus,
  updateStatus,
  type VorsaAction,
} from '@mavlin/vorsa-io';
import {
  appendStatus,
  decreaseNumberOfComments,
  increaseNumberOfComments,
  removeStatus,
  updateStatusesAfterLike,
  updateStatusesAfterUnlike,
} from './changeStatuses';
import { STATUSES_SCHEMA } from './constants';
import { readLiked, readPage, readStatus } from './readStatus';
import type { SocialUser, Statuses } from './types';

/** What a request about statuses is for; its action carries it among its options. */
export interface StatusOptions {
  readonly operation: 'CREATE' | 'LOAD' | 'LIKE' | 'UNLIKE' | 'DELETE';
  /** The one that is liked, unliked or deleted. */
  readonly statusId?: number;
  /** Who likes it, or does not any more. */
  readonly user?: SocialUser;
  /** One status is loaded, not a page of them. */
  readonly loadSingleStatus?: boolean;
}

const optionsOf = ({ meta }: VorsaAction) => (meta?.options ?? {}) as Partial<StatusOptions>;

/** The status whose comments a request is about. */
export const commentedStatusOf = ({ meta }: VorsaAction) =>
  meta?.params?.['in_reply_to_status_id'] as number | undefined;

/** The list after the service has agreed to what the user did. */
function changed(list: Statuses, action: VorsaAction, newFirst: boolean): Statuses {
  const { operation, statusId = 0, user } = optionsOf(action);
  const { payload } = action;
  if (operation === 'CREATE') {
    const status = readStatus(payload);
    return status ? appendStatus(list, status, newFirst) : list;
  }

  if (operation === 'DELETE') return removeStatus(list, statusId);
  if (operation === 'LIKE' && user) {
    return updateStatusesAfterLike(list, statusId, user, readLiked(payload, true));
  }

  if (operation === 'UNLIKE' && user) {
    return updateStatusesAfterUnlike(list, statusId, user.id, readLiked(payload, false));
  }

  return list;
}

function replaced(list: Statuses, action: VorsaAction): Statuses {
  const loaded = readStatus(action.payload);
  return loaded && list.some(({ id }) => id === loaded.id)
    ? list.map((status) => (status.id === loaded.id ? loaded : status))
    : list;
}

function keepingStatus(list: Statuses, next: Statuses): Statuses {
  if (next !== list) cloneStatus(list, next);
  return next;
}

const base = resource<Statuses>(STATUSES_SCHEMA, []);
const CONCERNS_LOADING: readonly string[] = [LOAD_REQUEST, LOAD_ERROR, REFERENCE_STATUS];

/**
 * A list that is loaded page by page. What the user does to one status leaves the rest standing,
 * also when it fails.
 */
export const statusList =
  (newFirst: boolean): SliceReducer<Statuses> =>
  (given, anyAction) => {
    const action = anyAction as VorsaAction;
    const state = given && getStatus(given) ? given : base(given, { type: 'INITIAL' });
    if (!canHandleAction(action, STATUSES_SCHEMA)) return state;
    if (action.type === CREATE_SUCCESS) {
      return keepingStatus(state, changed(state, action, newFirst));
    }

    if (optionsOf(action).loadSingleStatus) {
      return action.type === LOAD_SUCCESS ? keepingStatus(state, replaced(state, action)) : state;
    }

    if (CONCERNS_LOADING.includes(action.type)) return base(state, action);
    if (action.type !== LOAD_SUCCESS) return state;

    const { statuses, next } = readPage(action.payload);
    // Pages overlap when something was written in between. A comment of her own stood last until
    // now, and goes to its place.
    const payload = isAppendMode(action)
      ? [...state.filter(({ id }) => !statuses.some((status) => status.id === id)), ...statuses]
      : statuses;
    const loaded = base(state, { ...action, payload });

    // An answer that a newer request has overtaken changes nothing.
    return loaded === state
      ? state
      : setStatus(loaded, updateStatus(getStatus(loaded), { links: { next } }));
  };

/** Lets a list of statuses keep count of their comments, which else don't concern it. */
const countingComments =
  (reducer: SliceReducer<Statuses>): SliceReducer<Statuses> =>
  (state, anyAction) => {
    const action = anyAction as VorsaAction;
    const commented = commentedStatusOf(action);
    if (!state || commented === undefined || !canHandleAction(action, STATUSES_SCHEMA)) {
      return reducer(state, action);
    }

    if (action.type !== CREATE_SUCCESS) return state;
    const { operation } = optionsOf(action);
    if (operation === 'CREATE') {
      return keepingStatus(state, increaseNumberOfComments(state, commented));
    }

    return operation === 'DELETE'
      ? keepingStatus(state, decreaseNumberOfComments(state, commented))
      : state;
  };

export const wall = countingComments(statusList(true));

export const openedStatuses = countingComments((state = [], anyAction) => {
  const action = anyAction as VorsaAction;
  if (!canHandleAction(action, STATUSES_SCHEMA)) return state;
  if (action.type === CREATE_SUCCESS) {
    return optionsOf(action).operation === 'CREATE' ? state : changed(state, action, true);
  }

  const opened =
    action.type === LOAD_SUCCESS && optionsOf(action).loadSingleStatus
      ? readStatus(action.payload)
      : undefined;

  return opened ? [opened, ...removeStatus(state, opened.id)] : state;
});
