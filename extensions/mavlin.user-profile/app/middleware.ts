import {
  before,
  I18n,
  priorities,
  setPriority,
  type AppDispatch,
  type AppMiddleware,
  type AppState,
} from '@mavlin/core';
import { alert } from '@mavlin/device';
import {
  clearAuthState,
  userAuthenticatedLimited,
  userLoggedIn,
  userRegistered,
} from 'mavlin.auth';
import { closeStack, openStack } from 'mavlin.navigation';
import { ext } from './ext';
import type { EditParams } from './screens/EditProfileScreen';
import { isProfileRequired, isUserProfileCompleted } from './state';
import { text } from './texts';

const openForm = (params: EditParams) => {
  openStack(ext(), { ...params });
};

const isProfileMissing = (state: AppState): boolean =>
  isProfileRequired(state) && !isUserProfileCompleted(state);

/** What she wanted to do when she signed in waits until her profile is complete. */
const authenticateMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const signsIn = userLoggedIn.match(action) || userRegistered.match(action);
    if (!signsIn || !isProfileMissing(getState())) return next(action);

    const { payload } = action;
    // The others learn of her at once: what they hold of the last user must go.
    const result = next({ ...action, payload: { ...payload, callback: undefined } });

    const onSubmitSuccess = () => {
      closeStack(ext());
      payload.callback?.(payload.user);
    };

    openForm({ canGoBack: false, onSubmitSuccess });

    return result;
  };

/**
 * The form of somebody whose account waits for approval. After it, sent or not, she is signed out
 * again.
 */
function openRequest(dispatch: AppDispatch, canGoBack: boolean, callback?: () => void): void {
  const leave = () => {
    dispatch(clearAuthState());
    closeStack(ext());
  };

  const onSubmitSuccess = () => {
    leave();
    callback?.();
  };

  openForm({
    shouldOpenCompletedScreen: true,
    canGoBack,
    onCancel: leave,
    onSubmitSuccess,
  });
}

/** She has to wait for somebody to approve her account, and may change her profile meanwhile. */
function tellToWait(dispatch: AppDispatch): void {
  const edit = () => {
    openRequest(dispatch, true);
  };

  const signOut = () => {
    dispatch(clearAuthState());
  };

  alert(I18n.t('mavlin.auth.manualApprovalTitle'), I18n.t('mavlin.auth.manualApprovalMessage'), [
    { text: text('editRequestButton'), onPress: edit },
    { text: text('okButton'), onPress: signOut },
  ]);
}

/** Who has to approve an account wants to read its profile. */
const authenticateLimitedMiddleware: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const isLimited = userAuthenticatedLimited.match(action);
    if (!isLimited || !isProfileRequired(getState())) return next(action);

    if (isUserProfileCompleted(getState())) tellToWait(dispatch);
    else openRequest(dispatch, false, action.payload);

    return undefined;
  };

export const middleware = [
  setPriority(authenticateLimitedMiddleware, before(priorities.AUTH)),
  setPriority(authenticateMiddleware, before(priorities.AUTH)),
];
