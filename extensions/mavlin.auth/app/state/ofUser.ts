import type { UnknownAction } from '@mavlin/core';
import type { Reducer } from 'redux';
import { logout, userLoggedIn } from './actions';

/**
 * Resets a reducer when somebody signs in or out: the next user must not see the data of the
 * previous one. A registration resets nothing, since it may continue an anonymous account.
 */
export const ofUser =
  <State>(reducer: Reducer<State, UnknownAction>): Reducer<State, UnknownAction> =>
  (state, action) =>
    reducer(userLoggedIn.match(action) || logout.match(action) ? undefined : state, action);
