import { ext } from '../ext';

/** Statuses and the comments on them. */
export const STATUSES_SCHEMA = ext('statuses');
export const SOCIAL_SETTINGS_SCHEMA = ext('settings');
/** What the members think of the items of other extensions. */
export const RESOURCES_SCHEMA = ext('resources');
export const RESOURCE_LIKE_ACTIONS = ext('resource-like-actions');
export const RESOURCE_UNLIKE_ACTIONS = ext('resource-unlike-actions');
export const USERS_SEARCH_SCHEMA = 'mavlin.core.user-search-actions';

/** What a member is told of before she has chosen. */
export const DEFAULT_USER_SETTINGS = {
  commentsOnMyStatuses: true,
  likesOnMyStatuses: true,
  taggedOnStatuses: true,
  commentsOnCommentedStatuses: false,
  commentsOnLikedStatuses: false,
  type: SOCIAL_SETTINGS_SCHEMA,
} as const;

/** Where a search for members looks unless she chooses other fields of their profiles. */
export const DEFAULT_USER_SEARCH_FILTERS = ['firstName', 'lastName', 'nick'] as const;
