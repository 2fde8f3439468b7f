import type { AppState, Thunk } from '@mavlin/core';
import {
  anonymousAccountsEnabled,
  getAccessToken,
  getUser,
  isAuthenticated,
  type User,
} from '../state';
import { askToSignIn } from './askToSignIn';
import { registerAnonymously } from './registerAnonymously';
import { runOnce } from './runOnce';
import { fetchMe } from './signIn';

/** Signed in, but not known yet: the app was started without a network. */
const isUnknown = (state: AppState): boolean => !!getAccessToken(state) && !getUser(state);

/**
 * Finds out who she is, or makes her an account. Two taps on "like" must not make two of them, nor
 * may the second ask who she is while the first does: only the newest answer counts.
 */
const identify = runOnce((dispatch, getState) =>
  dispatch(isUnknown(getState()) ? fetchMe() : registerAnonymously()),
);

/**
 * Goes on with a signed-in user: at once when there is one, else after an anonymous account has
 * been made or, where those are off, after she has signed in. `onCancel` is called when she turns
 * back from signing in. A promise that comes back rejects when the service can't be reached; then
 * neither is called.
 */
export const authenticate =
  <Result>(
    onSuccess: (user: User) => Result,
    onCancel?: () => void,
  ): Thunk<Result | Promise<Result> | undefined> =>
  (dispatch, getState) => {
    const goOn = (): Result => onSuccess(getUser(getState())!);
    const state = getState();
    if (isAuthenticated(state)) return goOn();
    if (isUnknown(state) || anonymousAccountsEnabled(state)) {
      return dispatch(identify()).then(goOn);
    }

    dispatch(askToSignIn(onSuccess, onCancel));

    return undefined;
  };
