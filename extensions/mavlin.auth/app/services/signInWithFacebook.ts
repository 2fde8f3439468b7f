import { I18n } from '@mavlin/core';
import { facebookSignIn } from '@mavlin/device';
import { ext } from '../ext';
import { isStatus, SignInError } from './errors';
import { registerWithFacebook } from './register';
import { loginWithFacebook, type SignIn } from './signIn';

interface Names {
  first_name?: string;
  last_name?: string;
}

async function fetchNames(accessToken: string): Promise<Names> {
  try {
    const answer = await fetch(
      `https://graph.facebook.com/me?fields=name,email,first_name,last_name&access_token=${encodeURIComponent(accessToken)}`,
    );
    return (await answer.json()) as Names;
  } catch {
    // Its message may hold the address, and that the token.
    console.warn('Fetch Facebook user info failed.');
    return {};
  }
}

/** Signs in who has been here before, and registers others. */
export const signInWithFacebook = (): SignIn => async (dispatch) => {
  const known = await facebookSignIn.getAccessToken();
  if (known) {
    try {
      return await dispatch(loginWithFacebook(known));
    } catch (failure) {
      // Facebook remembers her longer than her account may last here.
      if (!isStatus(failure, 401)) throw failure;
    }
  }

  const accessToken = await facebookSignIn.logIn();
  if (!accessToken) throw new SignInError(I18n.t(ext('loginCancelErrorMessage')));
  const { first_name = '', last_name = '' } = await fetchNames(accessToken);
  try {
    return await dispatch(registerWithFacebook(accessToken, first_name, last_name));
  } catch (failure) {
    if (!isStatus(failure, 409)) throw failure;
    return dispatch(loginWithFacebook(accessToken));
  }
};
