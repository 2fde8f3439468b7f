import { before, I18n, priorities, setPriority, type AppDispatch, type AppMiddleware, type UnknownAction } from '@mavlin/core';
import { alert } from '@mavlin/device';
import { AUTHENTICATE_LIMITED, clearAuthState, LOGIN, REGISTER, type userAuthenticatedLimited, type userLoggedIn } from 'mavlin.auth';
import { closeStack, openStack } from 'mavlin.navigation';
import { ext } from './ext';
import type { EditParams } from './screens/EditProfileScreen';
import { isProfileRequired, isUserProfileCompleted } from './state';
import { text } from './texts';

const openForm = (params: EditParams) => { openStack(ext(), { ...params }); };

/** Holds back who has signed in until her profile is complete. What she wanted to do goes on after that. */
const authenticateMiddleware: AppMiddleware = ({ getState }) => (next) => (action) => {
  const { type } = action as UnknownAction, state = getState();
  if ((type !== LOGIN && type !== REGISTER) || !isProfileRequired(state) || isUserProfileCompleted(state)) return next(action);
  const { user, callback } = (action as ReturnType<typeof userLoggedIn>).payload;
  const onSubmitSuccess = () => {
    closeStack(ext());
    callback?.(user);
  };
  openForm({ onSubmitSuccess });
  return undefined;
};

/** The form of somebody whose account waits for approval. After it, sent or not, she is signed out again. */
function openRequest(dispatch: AppDispatch, canGoBack: boolean, callback?: () => void): void {
  const leave = () => {
    dispatch(clearAuthState());
    closeStack(ext());
  };
  const onSubmitSuccess = () => {
    leave();
    callback?.();
  };
  openForm({ shouldOpenCompletedScreen: true, onCancel: canGoBack ? leave : undefined, onSubmitSuccess });
}

/** Who has to approve an account wants to read its profile. */
const authenticateLimitedMiddleware: AppMiddleware = ({ dispatch, getState }) => (next) => (action) => {
  if ((action as UnknownAction).type !== AUTHENTICATE_LIMITED || !isProfileRequired(getState())) return next(action);
  if (isUserProfileCompleted(getState())) {
    alert(I18n.t('mavlin.auth.manualApprovalTitle'), I18n.t('mavlin.auth.manualApprovalMessage'), [
      { text: text('editRequestButton'), onPress: () => { openRequest(dispatch, true); } },
      { text: text('okButton'), onPress: () => { dispatch(clearAuthState()); } },
    ]);
  } else openRequest(dispatch, false, (action as ReturnType<typeof userAuthenticatedLimited>).payload);
  return undefined;
};

export const middleware = [
  setPriority(authenticateLimitedMiddleware, before(priorities.AUTH)),
  setPriority(authenticateMiddleware, before(priorities.AUTH)),
];
