import type { Thunk } from '@mavlin/core';
import { Firebase } from 'mavlin.firebase';
import { ext } from './ext';

/** Every device has this topic. */
export const DEFAULT_PUSH_NOTIFICATION_GROUP = 'broadcast';
export const DEVICE_TOKEN_RECEIVED = ext('DEVICE_TOKEN_RECEIVED');
export const SELECT_PUSH_NOTIFICATION_GROUPS = ext('SELECT_GROUPS');
/** Names the changes that have not come about. */
export const PUSH_NOTIFICATION_GROUPS_REFUSED = ext('GROUPS_REFUSED');

export interface GroupChange {
  added?: readonly string[];
  removed?: readonly string[];
}

export const deviceTokenReceived = (token: string) => ({ type: DEVICE_TOKEN_RECEIVED, token });

/**
 * Subscribes topics and leaves others. The state holds it at once, and takes back what the push
 * service refuses. Gives whether all of it worked.
 */
export const selectPushNotificationGroups =
  (payload: GroupChange): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const change = Firebase.selectGroups(payload);
    dispatch({ type: SELECT_PUSH_NOTIFICATION_GROUPS, payload });

    const failed = await change;
    const hasWorked = !failed.added.length && !failed.removed.length;
    if (!hasWorked) dispatch({ type: PUSH_NOTIFICATION_GROUPS_REFUSED, payload: failed });
    return hasWorked;
  };
