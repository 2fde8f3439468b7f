import type { UnknownAction } from '@mavlin/core';
import type { Reducer } from 'redux';
import { logout, userLoggedIn } from './actions';

/** False when the same user signs in again: the open screens would not reload her data. */
const isOtherUser = (action: UnknownAction): boolean =>
  logout.match(action) || (userLoggedIn.match(action) && !action.payload.isSameUser);

/**
 * Resets a reducer when somebody signs in or out: the next user must not see the data of the
 * previous one. A registration resets nothing, since it may continue an anonymous account.
 */
export const ofUser =
  <State>(reducer: Reducer<State, UnknownAction>): Reducer<State, UnknownAction> =>
  (state, action) =>
    reducer(isOtherUser(action) ? undefined : state, action);
