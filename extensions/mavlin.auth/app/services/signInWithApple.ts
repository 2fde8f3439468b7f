import { I18n } from '@mavlin/core';
import { appleSignIn, secureStorage, type AppleFailure } from '@mavlin/device';
import { getAppId } from 'mavlin.application';
import { ext } from '../ext';
import { isStatus, SignInError } from './errors';
import { registerWithApple } from './register';
import { loginWithApple, type SignIn } from './signIn';

const TEXTS: Readonly<Record<AppleFailure, string>> = {
  canceled: ext('appleAuthCanceledError'),
  failed: ext('appleAuthFailedError'),
  invalidResponse: ext('appleAuthInvalidResponseError'),
  notHandled: ext('appleAuthNotHandledError'),
};

/** Apple tells a name only the first time; the registration may come later. */
async function keepName(part: 'firstName' | 'lastName', told: string | undefined): Promise<string> {
  const key = `app-${getAppId()}:${ext(part)}`;
  if (told) await secureStorage.setItem(key, told);
  return told || ((await secureStorage.getItem(key)) ?? '');
}

async function askApple() {
  try {
    const answer = await appleSignIn.request();
    return { ...answer, isAuthorized: await appleSignIn.isAuthorized(answer.user) };
  } catch (error) {
    throw new SignInError(I18n.t(TEXTS[(error as { code?: AppleFailure }).code!] ?? ext('appleAuthUnknownError')));
  }
}

/** Signs in, or registers who has no account yet. */
export const signInWithApple = (): SignIn => async (dispatch) => {
  const { identityToken, isAuthorized, ...told } = await askApple();
  const firstName = await keepName('firstName', told.firstName), lastName = await keepName('lastName', told.lastName);
  if (!isAuthorized) throw new Error('Apple does not vouch for this user.');
  try {
    return await dispatch(loginWithApple(identityToken));
  } catch (failure) {
    if (!isStatus(failure, 401)) throw failure;
    return dispatch(registerWithApple(identityToken, firstName, lastName));
  }
};
