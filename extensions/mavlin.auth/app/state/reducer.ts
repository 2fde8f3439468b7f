import { keepSliceUnsaved, type SliceReducer } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { one, storage } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import type { restoreSession, setAccessToken } from './actions';
import {
  CLEAR_AUTH_STATE,
  LOGOUT,
  ME,
  RESTORE_SESSION,
  SET_ACCESS_TOKEN,
  USER_SCHEMA,
} from './constants';
import type { AuthState } from './types';

const accessToken: SliceReducer<string> = (state = '', given) => {
  const action = given as ReturnType<typeof setAccessToken | typeof restoreSession>;
  switch (action.type) {
    case SET_ACCESS_TOKEN:
      return (action as ReturnType<typeof setAccessToken>).payload.token;
    case RESTORE_SESSION:
      return (action as ReturnType<typeof restoreSession>).payload.access_token;
    default:
      return state;
  }
};

const isTokenRefused: SliceReducer<boolean> = (state = false, action) => {
  switch (action.type) {
    case SET_ACCESS_TOKEN:
      return (action as ReturnType<typeof setAccessToken>).payload.isRefused;
    case RESTORE_SESSION:
      return false;
    default:
      return state;
  }
};

const account = combineReducers<AuthState>({
  user: one(USER_SCHEMA, ME),
  members: storage(USER_SCHEMA),
  access_token: accessToken,
  isTokenRefused,
});

export const reducer: SliceReducer<AuthState> = (state, action) =>
  account(action.type === LOGOUT || action.type === CLEAR_AUTH_STATE ? undefined : state, action);

// The token belongs into the device's secure store, not among the saved state.
keepSliceUnsaved(ext());
