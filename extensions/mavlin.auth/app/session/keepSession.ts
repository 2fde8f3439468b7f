import type { Thunk } from '@mavlin/core';
import { ext } from '../ext';
import { getAccessToken } from '../state';
import { getSession, saveSession } from './storedSession';

/** Stores the session with the current user, so that the next start needs no network. */
export const keepSession = (): Thunk<Promise<void>> => (_dispatch, getState) => {
  const { access_token, user, members } = getState()[ext()];
  return saveSession(JSON.stringify({ access_token, user: members[user.value ?? ''] }));
};

/** Stores changes of the user, unless another tab of the browser has signed out meanwhile. */
export const updateSession = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if ((await getSession())?.access_token === getAccessToken(getState())) {
    await dispatch(keepSession());
  }
};
