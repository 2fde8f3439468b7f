export * from './actions';
export { filterBlockedUsers, getBlockedUsers, getBlockedUsersIds } from './blockedUsers';
export * from './constants';
export { getSavedDraft } from './drafts';
export * from './reducer';
export * from './selectors';
export type * from './types';
export { findUnansweredPost } from './unansweredPosts';
