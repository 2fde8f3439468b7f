import type { Thunk } from '@mavlin/core';
import { ext } from '../ext';
import { getAccessToken } from '../state';
import { getSession, saveSession } from './storedSession';

/** Keeps who is signed in, with what is known of her: the next start needs no network for it. */
export const keepSession = (): Thunk<Promise<void>> => (_dispatch, getState) => {
  const { access_token, user, members } = getState()[ext()];
  return saveSession({ access_token, user: members[user.value ?? ''] });
};

/**
 * The same, when more is known of her. Another page of the app may have signed out in the meantime.
 */
export const updateSession = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if ((await getSession())?.access_token === getAccessToken(getState())) {
    await dispatch(keepSession());
  }
};
