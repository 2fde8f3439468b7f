import type { UnknownAction } from '@mavlin/core';
import type { Reducer } from 'redux';
import { logout, userLoggedIn } from './actions';

/**
 * For what is known of one user: the next one on the same phone starts without it. Who makes an
 * account out of an anonymous one stays the same user.
 */
export const ofUser =
  <State>(reducer: Reducer<State, UnknownAction>): Reducer<State, UnknownAction> =>
  (state, action) =>
    reducer(userLoggedIn.match(action) || logout.match(action) ? undefined : state, action);
