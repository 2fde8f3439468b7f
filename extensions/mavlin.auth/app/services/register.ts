import type { AppState, Thunk } from '@mavlin/core';
import { create, find, QUIET, type SuccessAction } from '@mavlin/vorsa-io';
import { doOnce, getServiceCode } from 'mavlin.application';
import { getUser, isAnonymous, USER_SCHEMA, type Profile } from '../state';
import { credentials } from './credentials';
import { reloadUser } from '../session/reloadUser';
import { getErrorCode, isGone, isServiceRefusal, NotSignedInError } from './errors';
import { mavlinApi } from './mavlinApi';
import { cancelCompleteRegistrationTrigger } from './registrationReminder';
import { signIn, type SignIn } from './signIn';

export const createUser = (authorization: string, profile: Profile) =>
  create(
    { schema: USER_SCHEMA, request: { headers: { Authorization: authorization } } },
    { appRole: 'user', profile },
  );

/** The anonymous account gets credentials, and keeps what was liked and written under it. */
const linkUser = (state: AppState, authorization: string, profile: Profile) =>
  find(
    {
      schema: USER_SCHEMA,
      request: {
        method: 'POST',
        endpoint: mavlinApi.buildAuthUrl(`users/${getUser(state)?.id}/actions/link-anonymous`),
        headers: { 'X-Link-Authorization': authorization },
        body: {
          data: { type: USER_SCHEMA, attributes: { type: USER_SCHEMA, appRole: 'user', profile } },
        },
      },
    },
    '',
    {},
    { [QUIET]: true },
  );

/** Makes an account: out of the anonymous one, as long as the service knows that. */
const makeAccount =
  (authorization: string, profile: Profile): Thunk<Promise<SuccessAction>> =>
  async (dispatch, getState) => {
    if (isAnonymous(getState())) {
      try {
        return await dispatch(linkUser(getState(), authorization, profile));
      } catch (failure) {
        if (isGone(failure)) await dispatch(reloadUser());
        if (isAnonymous(getState())) throw failure;
      }
    }

    return dispatch(createUser(authorization, profile));
  };

/** A bad network may lose the answer, and then the next try only tells her that she has an account. */
const mayHaveAccount = (failure: unknown): boolean =>
  !isServiceRefusal(failure) || getErrorCode(getServiceCode(failure)) === 'EMAIL_TAKEN';

const registerWith =
  (authorization: string, profile: Profile): SignIn =>
  async (dispatch) => {
    const found = await doOnce<SuccessAction | undefined>({
      send: async () => {
        await dispatch(makeAccount(authorization, profile));
        return undefined;
      },
      // Only who signs in finds out whether there is an account.
      findResult: async (failure) =>
        mayHaveAccount(failure) ? dispatch(signIn(authorization)) : undefined,
    });
    if (found) return found;

    try {
      return await dispatch(signIn(authorization));
    } catch (cause) {
      throw new NotSignedInError("The new account can't be signed in to.", { cause });
    }
  };

// After each of these comes `completeSignIn`. Who is signed in anonymously keeps that account.
export const register =
  (
    email: string,
    nick: string,
    password: string,
    gdprConsentGiven = false,
    newsletterConsentGiven = false,
  ): SignIn =>
  async (dispatch) => {
    const answer = await dispatch(
      registerWith(credentials.email(email, password), {
        nick,
        gdprConsentGiven,
        newsletterConsentGiven,
      }),
    );
    dispatch(cancelCompleteRegistrationTrigger());

    return answer;
  };

export const registerWithApple = (idToken: string, firstName: string, lastName: string): SignIn =>
  registerWith(credentials.apple(idToken), { firstName, lastName });

export const registerWithFacebook = (
  accessToken: string,
  firstName: string,
  lastName: string,
): SignIn => registerWith(credentials.facebook(accessToken), { firstName, lastName });
