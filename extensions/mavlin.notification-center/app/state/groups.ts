import type { AppState, UnknownAction } from '@mavlin/core';
import { groupsRefused, groupsSelected } from 'mavlin.push-notifications';
import { ext } from '../ext';
import { pagedList } from './pagedList';
import { readGroup } from './read';
import type { PushGroup } from './types';

export const NOTIFICATIONS_SCHEMA = ext('notifications');
export const GROUPS_SCHEMA = ext('groups');
export const SELECTED_GROUPS_SCHEMA = ext('selectedGroups');

export const GROUP_PREFIX = 'group.';

export const topicOf = ({ tag }: PushGroup): string => GROUP_PREFIX + tag;

export type Topics = readonly string[];

const apply = (topics: Topics, added: Topics = [], removed: Topics = []): Topics =>
  [...new Set([...topics, ...added])].filter((topic) => !removed.includes(topic));

export const groups = pagedList(GROUPS_SCHEMA, readGroup);

/**
 * The topics that this device is subscribed to. Changes that the push service refuses are rolled
 * back.
 */
export function selectedGroups(state: Topics = [], action: UnknownAction): Topics {
  if (groupsSelected.match(action)) {
    const { added, removed } = action.payload;
    return apply(state, added, removed);
  }

  if (groupsRefused.match(action)) {
    const { added, removed } = action.payload;
    return apply(state, removed, added);
  }

  return state;
}

/** Subscriptions that the push service has refused. `fetchGroups` retries them. */
export function refusedGroups(state: Topics = [], action: UnknownAction): Topics {
  if (groupsSelected.match(action)) {
    const { added = [], removed = [] } = action.payload;
    return apply(state, [], [...added, ...removed]);
  }

  return groupsRefused.match(action) ? apply(state, action.payload.added) : state;
}

/** Topics that the user has unsubscribed from. They are not subscribed by default again. */
export function manuallyUnsubscribedGroups(state: Topics = [], action: UnknownAction): Topics {
  if (!groupsSelected.match(action)) return state;
  const { added, removed } = action.payload;
  return apply(state, removed, added);
}

export const getNotificationGroups = (state: AppState): readonly PushGroup[] => state[ext()].groups;
export const getSelectedGroups = (state: AppState): Topics => state[ext()].selectedGroups;
