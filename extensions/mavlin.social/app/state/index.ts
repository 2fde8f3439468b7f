export * from './actions';
export { getBlockedUsers, getBlockedUsersIds } from './blockedUsers';
export * from './constants';
export { getDraft, getDrafts, getSavedDraft, idOf, isBlank } from './drafts';
export * from './reducer';
export * from './selectors';
export type * from './types';
