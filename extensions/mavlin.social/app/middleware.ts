import { before, priorities, setPriority, type AppMiddleware } from '@mavlin/core';
import { inBackground } from '@mavlin/vorsa-io';
import { getUser, logout, userLoggedIn, userRegistered } from 'mavlin.auth';
import { initUserSettings } from './services/settings';
import { invalidateSocialCollections } from './services/statuses';
import { followUserTopic } from './services/userTopic';

const signsIn = (action: unknown): boolean =>
  userLoggedIn.match(action) || userRegistered.match(action);

/** What is liked on the wall depends on who reads it, and the name on her posts on who she is. */
const collectionStatusMiddleware: AppMiddleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    if (signsIn(action)) dispatch(invalidateSocialCollections());
    return next(action);
  };

const authChangeMiddleware: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const legacyId = getUser(getState())?.legacyId;
    if (logout.match(action)) inBackground(followUserTopic());
    if (signsIn(action) && legacyId !== undefined) {
      inBackground(followUserTopic(legacyId));
      inBackground(dispatch(initUserSettings(legacyId)));
    }

    return next(action);
  };

export const middleware = [
  collectionStatusMiddleware,
  setPriority(authChangeMiddleware, before(priorities.AUTH)),
];
