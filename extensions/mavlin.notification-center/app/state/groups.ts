import type { AppState, Thunk, UnknownAction } from '@mavlin/core';
import { find, invalidate, type RequestOptions } from '@mavlin/vorsa-io';
import { SELECT_PUSH_NOTIFICATION_GROUPS, selectPushNotificationGroups, type GroupChange } from 'mavlin.push-notifications';
import { ext } from '../ext';
import { pagedList } from './pagedList';
import { readGroup } from './read';
import type { PushGroup } from './types';

export const NOTIFICATIONS_SCHEMA = ext('notifications');
export const GROUPS_SCHEMA = ext('groups');
export const SELECTED_GROUPS_SCHEMA = ext('selectedGroups');

export const topicOf = ({ tag }: PushGroup): string => `group.${tag}`;

type Topics = readonly string[];
const changeOf = (action: UnknownAction) => (action.type === SELECT_PUSH_NOTIFICATION_GROUPS ? (action['payload'] as GroupChange) : undefined);
const apply = (topics: Topics, added: Topics = [], removed: Topics = []): Topics => [...new Set([...topics, ...added])].filter((topic) => !removed.includes(topic));

export const groups = pagedList(GROUPS_SCHEMA, readGroup);

const TOPICS_LOADED = ext('TOPICS_LOADED');

/** The topics of this device. */
export function selectedGroups(state: Topics = [], action: UnknownAction): Topics {
  if (action.type === TOPICS_LOADED) return action['payload'] as Topics;
  const change = changeOf(action);
  return change ? apply(state, change.added, change.removed) : state;
}

/** What she has left by herself is not subscribed for her again. */
export function manuallyUnsubscribedGroups(state: Topics = [], action: UnknownAction): Topics {
  const change = changeOf(action);
  return change ? apply(state, change.removed, change.added) : state;
}

export const getNotificationGroups = (state: AppState): readonly PushGroup[] => state[ext()].groups;
export const getSelectedGroups = (state: AppState): Topics => state[ext()].selectedGroups;

/** Loads the groups and what this device has of them. Those that everybody is to have are subscribed, unless she has left them. */
export const fetchGroups = (options: RequestOptions = {}): Thunk<Promise<void>> => async (dispatch, getState) => {
  const before = getSelectedGroups(getState());
  await dispatch(find(GROUPS_SCHEMA, '', {}, options));
  const { payload } = await dispatch(find<unknown>(SELECTED_GROUPS_SCHEMA, '', { deviceToken: getState()[ext()].deviceToken }, options));
  // What she has changed meanwhile the service did not know yet.
  if (Array.isArray(payload) && getSelectedGroups(getState()) === before) dispatch({ type: TOPICS_LOADED, payload });

  const known = [...getSelectedGroups(getState()), ...getState()[ext()].manuallyUnsubscribedGroups];
  const added = getNotificationGroups(getState()).filter((group) => group.subscribeByDefault && !known.includes(topicOf(group))).map(topicOf);
  if (added.length) dispatch(selectPushNotificationGroups({ added }));
  // An inbox that was opened before has asked for others.
  if (String(getSelectedGroups(getState())) !== String(before)) dispatch(invalidate(NOTIFICATIONS_SCHEMA));
};
