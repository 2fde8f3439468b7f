import type { Thunk } from '@mavlin/core';
import { createAction } from '@reduxjs/toolkit';
import { Firebase } from 'mavlin.firebase';
import { ext } from './ext';

/** Every device subscribes to this topic. */
export const DEFAULT_PUSH_NOTIFICATION_GROUP = 'broadcast';
export const DEVICE_TOKEN_RECEIVED = ext('DEVICE_TOKEN_RECEIVED');

export interface GroupChange {
  added?: readonly string[];
  removed?: readonly string[];
}

/** Other extensions read `action.token`; `createAction` would put it into a payload. */
export const deviceTokenReceived = (token: string) => ({ type: DEVICE_TOKEN_RECEIVED, token });

export const groupsSelected = createAction(ext('SELECT_GROUPS'), (change: GroupChange) => ({
  payload: change,
}));

/** The changes that the push service refused. */
export const groupsRefused = createAction(ext('GROUPS_REFUSED'), (change: GroupChange) => ({
  payload: change,
}));

export const SELECT_PUSH_NOTIFICATION_GROUPS = groupsSelected.type;

/**
 * Subscribes and unsubscribes topics. The state changes at once; what the push service refuses is
 * rolled back. Resolves with whether every change succeeded.
 */
export const selectPushNotificationGroups =
  (selected: GroupChange): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const change = Firebase.selectGroups(selected);
    dispatch(groupsSelected(selected));

    const failed = await change;
    const succeeded = !failed.added.length && !failed.removed.length;
    if (!succeeded) dispatch(groupsRefused(failed));
    return succeeded;
  };
