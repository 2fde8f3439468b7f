import { preventStateRehydration, saveOnly, type UnknownAction } from '@mavlin/core';
import { combineReducers, mapReducers } from '@mavlin/reducers';
import { collection, one, storage } from '@mavlin/vorsa-io';
import { ofUser, USER_SCHEMA, type User } from 'mavlin.auth';
import { blockedUsers } from './blockedUsers';
import { CLEAR_DRAFT, RESOURCES_SCHEMA, SAVE_DRAFT, SOCIAL_SETTINGS_SCHEMA } from './constants';
import { commentedStatusOf, openedStatuses, statusList, wall } from './statusLists';
import type { SocialSettings, SocialState } from './types';
import { unansweredPosts } from './unansweredPosts';

function draft(
  state: SocialState['statusDraft'] = null,
  { type, payload }: UnknownAction,
): SocialState['statusDraft'] {
  if (type === SAVE_DRAFT) return payload as SocialState['statusDraft'];
  return type === CLEAR_DRAFT ? null : state;
}

export const reducer = preventStateRehydration(
  combineReducers<SocialState>({
    statuses: wall,
    openedStatuses,
    comments: mapReducers(commentedStatusOf, () => statusList(false)),
    statusDraft: (state = null, action) =>
      action['statusId'] === undefined ? draft(state, action) : state,
    commentDrafts: mapReducers('statusId', () => draft),
    unansweredPosts,
    blockedUsers,
    users: collection<User>(USER_SCHEMA, 'users'),
    usersInGroups: collection<User>(USER_SCHEMA, 'usersInGroups'),
    allBlockedUsers: collection<User>(USER_SCHEMA, 'blockedUsers'),
    searchUsers: collection<User>(USER_SCHEMA, 'searchUsers'),
    settings: storage(SOCIAL_SETTINGS_SCHEMA),
    userSettings: ofUser(one<SocialSettings>(SOCIAL_SETTINGS_SCHEMA, 'settings')),
    likedResources: ofUser(storage(RESOURCES_SCHEMA)),
  }),
);

// All else is loaded anew at each start.
saveOnly('mavlin.social', ({ blockedUsers: ids }) => ({ blockedUsers: ids }));
