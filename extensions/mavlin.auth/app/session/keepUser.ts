import type { Thunk } from '@mavlin/core';
import { getAccessToken, getUser } from '../state';
import { getSession, saveSession } from './storedSession';

/** Lays what is known of the user beside the stored token, so that the next start knows her before any network. */
export const keepUser = (): Thunk<Promise<void>> => async (_dispatch, getState) => {
  const session = await getSession(), access_token = getAccessToken(getState());
  // Another page of the app may have signed out in the meantime.
  if (session?.access_token === access_token) await saveSession({ access_token, user: getUser(getState()) });
};
