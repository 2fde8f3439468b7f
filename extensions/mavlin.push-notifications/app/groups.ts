import { Firebase } from 'mavlin.firebase';
import { ext } from './ext';

/** Every device has this topic. */
export const DEFAULT_PUSH_NOTIFICATION_GROUP = 'broadcast';
export const DEVICE_TOKEN_RECEIVED = ext('DEVICE_TOKEN_RECEIVED');
export const SELECT_PUSH_NOTIFICATION_GROUPS = ext('SELECT_GROUPS');

export interface GroupChange {
  added?: readonly string[];
  removed?: readonly string[];
}

export const deviceTokenReceived = (token: string) => ({ type: DEVICE_TOKEN_RECEIVED, token });

/** Subscribes topics and leaves others, and tells the state of it. */
export function selectPushNotificationGroups(payload: GroupChange) {
  Firebase.selectGroups(payload);
  return { type: SELECT_PUSH_NOTIFICATION_GROUPS, payload };
}
