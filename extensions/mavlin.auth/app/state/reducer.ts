import { keepSliceUnsaved, type SliceReducer } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { one, storage } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { clearAuthState, logout, restoreSession, setAccessToken } from './actions';
import { ME, USER_SCHEMA } from './constants';
import type { AuthState } from './types';

const accessToken: SliceReducer<string> = (state = '', action) => {
  if (setAccessToken.match(action)) return action.payload.token;
  return restoreSession.match(action) ? action.payload.access_token : state;
};

const isTokenRefused: SliceReducer<boolean> = (state = false, action) => {
  if (setAccessToken.match(action)) return action.payload.isRefused;
  return restoreSession.match(action) ? false : state;
};

const account = combineReducers<AuthState>({
  user: one(USER_SCHEMA, ME),
  members: storage(USER_SCHEMA),
  access_token: accessToken,
  isTokenRefused,
});

export const reducer: SliceReducer<AuthState> = (state, action) =>
  account(logout.match(action) || clearAuthState.match(action) ? undefined : state, action);

// Not saved with the state: the token belongs in the device's secure storage.
keepSliceUnsaved(ext());
