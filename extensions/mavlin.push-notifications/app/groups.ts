import type { Thunk } from '@mavlin/core';
import { createAction } from '@reduxjs/toolkit';
import { Firebase } from 'mavlin.firebase';
import { ext } from './ext';

/** Every device has this topic. */
export const DEFAULT_PUSH_NOTIFICATION_GROUP = 'broadcast';
export const DEVICE_TOKEN_RECEIVED = ext('DEVICE_TOKEN_RECEIVED');

export interface GroupChange {
  added?: readonly string[];
  removed?: readonly string[];
}

/** Carries the token beside its type, and not in a payload as `createAction` would have it. */
export const deviceTokenReceived = (token: string) => ({ type: DEVICE_TOKEN_RECEIVED, token });

export const groupsSelected = createAction(ext('SELECT_GROUPS'), (change: GroupChange) => ({
  payload: change,
}));

/** Names the changes that have not come about. */
export const groupsRefused = createAction(ext('GROUPS_REFUSED'), (change: GroupChange) => ({
  payload: change,
}));

export const SELECT_PUSH_NOTIFICATION_GROUPS = groupsSelected.type;

/**
 * Subscribes topics and leaves others. The state holds it at once, and takes back what the push
 * service refuses. Gives whether all of it worked.
 */
export const selectPushNotificationGroups =
  (selected: GroupChange): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const change = Firebase.selectGroups(selected);
    dispatch(groupsSelected(selected));

    const failed = await change;
    const hasWorked = !failed.added.length && !failed.removed.length;
    if (!hasWorked) dispatch(groupsRefused(failed));
    return hasWorked;
  };
