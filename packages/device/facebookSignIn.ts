import { NativeModules } from 'react-native';
import { platform } from './platform';
import type { FacebookSignIn } from './types';

/** Loads Facebook's library. A build without a Facebook account lacks it, and would crash here. */
async function startSdk() {
  const sdk = await import('react-native-fbsdk-next');
  sdk.Settings.initializeSDK();
  return sdk;
}

export const facebookSignIn: FacebookSignIn = {
  // On an iPhone a server can't use the token, unless the user has allowed tracking.
  isAvailable: platform === 'android' && !!NativeModules['FBLoginManager'],
  async logIn() {
    const { AccessToken, LoginManager } = await startSdk();
    // The library still knows who has signed in on this phone before, and refuses anybody else.
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (isCancelled) return undefined;
    return (await AccessToken.getCurrentAccessToken())?.accessToken;
  },
};
