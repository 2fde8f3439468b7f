import { ext } from '../ext';

/** Statuses and comments. */
export const STATUSES_SCHEMA = ext('statuses');
export const SOCIAL_SETTINGS_SCHEMA = ext('settings');
/** Items of other extensions that can be liked. */
export const RESOURCES_SCHEMA = ext('resources');
export const RESOURCE_LIKE_ACTIONS = ext('resource-like-actions');
export const RESOURCE_UNLIKE_ACTIONS = ext('resource-unlike-actions');
export const USERS_SEARCH_SCHEMA = 'mavlin.core.user-search-actions';

/** The push messages that a member gets by default. */
export const DEFAULT_USER_SETTINGS = {
  commentsOnMyStatuses: true,
  likesOnMyStatuses: true,
  taggedOnStatuses: true,
  commentsOnCommentedStatuses: false,
  commentsOnLikedStatuses: false,
  type: SOCIAL_SETTINGS_SCHEMA,
} as const;

/** The profile fields in which the member search looks by default. */
export const DEFAULT_USER_SEARCH_FILTERS = ['firstName', 'lastName', 'nick'] as const;
