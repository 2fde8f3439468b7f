import { isBusy, type FailureAction } from '@mavlin/vorsa-io';
import { getServiceCode } from 'mavlin.application';
import { ext } from '../ext';
import { isGone } from '../services/errors';
import { hideShortcuts } from '../services/hideShortcuts';
import { runOnce } from '../services/runOnce';
import { fetchMe } from '../services/signIn';
import { getAccessToken, getUser, isAuthenticated } from '../state';
import { updateSession } from './keepSession';
import { renewSession } from './renewSession';

/**
 * Brings what is known of the user up to date, and finds out whether the service still accepts her
 * token. When it doesn't, she is asked to sign in again: resolves to whether she has. Without a
 * network she stays signed in.
 */
export const reloadUser = runOnce(async (dispatch, getState) => {
  const token = getAccessToken(getState());
  // Whoever signs her in at this moment needs the answer that is on its way: a newer request would
  // make it count for nothing.
  if (!token || isBusy(getState()[ext()].user)) return false;
  try {
    await dispatch(fetchMe());
  } catch (failure) {
    // Not the whole of it: it may name the user.
    console.warn(
      "Error fetching user 'me':",
      (failure as FailureAction).payload.message,
      getServiceCode(failure),
    );
    const isRefused = isGone(failure) && getAccessToken(getState()) === token;
    return isRefused && dispatch(renewSession());
  }

  if (isAuthenticated(getState())) {
    dispatch(hideShortcuts(getUser(getState())!));
    await dispatch(updateSession());
  }

  return false;
});
