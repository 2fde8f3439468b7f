import {
  before,
  I18n,
  priorities,
  setPriority,
  type AppMiddleware,
  type UnknownAction,
} from '@mavlin/core';
import { alert } from '@mavlin/device';
import { inBackground, isRequestAction, REQUEST, type VorsaAction } from '@mavlin/vorsa-io';
import { isServiceAddress, restartApp } from 'mavlin.application';
import { ext } from '../ext';
import {
  AUTHENTICATE_LIMITED,
  clearAuthState,
  getAccessToken,
  isUserUpdateAction,
  LOGIN,
  LOGIN_INITIALIZED,
  LOGOUT,
  REGISTER,
  type SignedIn,
  type SignInFlow,
  type userAuthenticatedLimited,
} from '../state';
import { updateSession } from './keepSession';
import { clearSession } from './storedSession';

const typeOf = (action: unknown) => (action as UnknownAction).type;
const payloadOf = <Payload>(action: unknown) => (action as { payload: Payload }).payload;

/**
 * The platform's services learn with each request who asks. One that names somebody itself, to sign
 * in, is left alone.
 */
export const networkRequestMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const request = isRequestAction(action) ? action[REQUEST] : null;
    if (
      request &&
      isServiceAddress(request.endpoint) &&
      !Object.keys(request.headers).some((name) => name.toLowerCase() === 'authorization')
    ) {
      request.headers['Authorization'] = `Bearer ${getAccessToken(getState())}`;
    }

    return next(action);
  };

/** What other extensions hold of the user is gone only when the app starts anew. */
const logoutMiddleware: AppMiddleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    if (typeOf(action) === LOGOUT) {
      clearSession().then(
        () => {
          dispatch(restartApp());
        },
        (error: unknown) => {
          console.warn('The stored session could not be removed.', error);
        },
      );
    }

    return next(action);
  };

const userUpdatedMiddleware: AppMiddleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const result = next(action);
    if (isUserUpdateAction(action as VorsaAction)) inBackground(dispatch(updateSession()));
    return result;
  };

const authenticateMiddleware: AppMiddleware = () => (next) => (action) => {
  const type = typeOf(action);
  if (type === LOGIN_INITIALIZED) payloadOf<SignInFlow>(action).openAuthFlow();
  if (type === LOGIN || type === REGISTER) {
    const { callback, user } = payloadOf<SignedIn>(action);
    callback?.(user);
  }

  return next(action);
};

/** The action ends here: there is nothing to do but wait. */
const authenticateLimitedMiddleware: AppMiddleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    if (typeOf(action) !== AUTHENTICATE_LIMITED) return next(action);
    const { payload: onAcknowledged } = action as ReturnType<typeof userAuthenticatedLimited>;

    const onPress = () => {
      dispatch(clearAuthState());
      onAcknowledged?.();
    };

    alert(I18n.t(ext('manualApprovalTitle')), I18n.t(ext('manualApprovalMessage')), [
      { text: 'OK', onPress },
    ]);

    return undefined;
  };

export const middleware = [
  setPriority(networkRequestMiddleware, before(priorities.NETWORKING)),
  setPriority(logoutMiddleware, priorities.AUTH),
  userUpdatedMiddleware,
  setPriority(authenticateMiddleware, priorities.AUTH),
  setPriority(authenticateLimitedMiddleware, priorities.AUTH),
];
