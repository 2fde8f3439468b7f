import { I18n, type TextKey } from '@mavlin/core';
import { appleSignIn, secureStorage, type AppleFailure } from '@mavlin/device';
import { getAppId } from 'mavlin.application';
import { ext } from '../ext';
import { isStatus, SignInError } from './errors';
import { registerWithApple } from './register';
import { loginWithApple, type SignIn } from './signIn';

const TEXTS: Readonly<Record<AppleFailure, TextKey>> = {
  canceled: ext('appleAuthCanceledError'),
  failed: ext('appleAuthFailedError'),
  invalidResponse: ext('appleAuthInvalidResponseError'),
  notHandled: ext('appleAuthNotHandledError'),
};

async function keepName(part: 'firstName' | 'lastName', told: string | undefined): Promise<string> {
  const key = `app-${getAppId()}:${ext(part)}`;
  if (told) await secureStorage.setItem(key, told);
  return told || ((await secureStorage.getItem(key)) ?? '');
}

async function askApple() {
  try {
    const { user, identityToken, ...told } = await appleSignIn.request();
    // Apple tells a name only the first time: whatever fails from here on, the registration will
    // need it.
    const firstName = await keepName('firstName', told.firstName);
    const lastName = await keepName('lastName', told.lastName);
    return {
      identityToken,
      firstName,
      lastName,
      isAuthorized: await appleSignIn.isAuthorized(user),
    };
  } catch (error) {
    throw new SignInError(
      I18n.t(TEXTS[(error as { code?: AppleFailure }).code!] ?? ext('appleAuthUnknownError')),
    );
  }
}

/** Signs in, or registers who has no account yet. */
export const signInWithApple = (): SignIn => async (dispatch) => {
  const { identityToken, firstName, lastName, isAuthorized } = await askApple();
  if (!isAuthorized) throw new Error('Apple does not vouch for this user.');
  try {
    return await dispatch(loginWithApple(identityToken));
  } catch (failure) {
    if (!isStatus(failure, 401)) throw failure;
    return dispatch(registerWithApple(identityToken, firstName, lastName));
  }
};
