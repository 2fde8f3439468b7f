import {
  before,
  priorities,
  setPriority,
  type AppMiddleware,
  type UnknownAction,
} from '@mavlin/core';
import { inBackground } from '@mavlin/vorsa-io';
import { getUser, LOGIN, LOGOUT, REGISTER } from 'mavlin.auth';
import { initUserSettings } from './services/settings';
import { invalidateSocialCollections } from './services/statuses';
import { followUserTopic } from './services/userTopic';

/** What is liked on the wall depends on who reads it, and the name on her posts on who she is. */
const collectionStatusMiddleware: AppMiddleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const { type } = action as UnknownAction;
    if (type === LOGIN || type === REGISTER) dispatch(invalidateSocialCollections());
    return next(action);
  };

const authChangeMiddleware: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const { type } = action as UnknownAction;
    const legacyId = getUser(getState())?.legacyId;
    if (type === LOGOUT) inBackground(followUserTopic());
    const signsIn = type === LOGIN || type === REGISTER;
    if (signsIn && legacyId !== undefined) {
      inBackground(followUserTopic(legacyId));
      inBackground(dispatch(initUserSettings(legacyId)));
    }

    return next(action);
  };

export const middleware = [
  collectionStatusMiddleware,
  setPriority(authChangeMiddleware, before(priorities.AUTH)),
];
