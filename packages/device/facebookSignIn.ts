import { NativeModules } from 'react-native';
import { platform } from './platform';
import type { FacebookSignIn } from './types';

/** Facebook's own library. A build without an account for it lacks it, and would end here. */
async function startKit() {
  const kit = await import('react-native-fbsdk-next');
  kit.Settings.initializeSDK();
  return kit;
}

export const facebookSignIn: FacebookSignIn = {
  // What an iPhone gets is worth nothing to a server, unless its user lets herself be tracked.
  isAvailable: platform === 'android' && !!NativeModules['FBLoginManager'],
  async getAccessToken() {
    const { AccessToken } = await startKit();
    // Nobody has signed in yet, or there is no network: then the last one counts.
    await AccessToken.refreshCurrentAccessTokenAsync().catch(() => {});
    return (await AccessToken.getCurrentAccessToken())?.accessToken;
  },
  async logIn() {
    const { AccessToken, LoginManager } = await startKit();
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (isCancelled) return undefined;
    return (await AccessToken.getCurrentAccessToken())?.accessToken;
  },
};
