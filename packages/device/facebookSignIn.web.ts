import type { FacebookSignIn } from './types';

type Listener = (response: {
  readonly authResponse?: { readonly accessToken: string } | null;
}) => void;

interface FacebookSdk {
  getLoginStatus(listener: Listener): void;
  login(listener: Listener, options: { scope: string }): void;
}

/** Facebook's library, if the owner has added it to the page. */
const getSdk = () => (globalThis as { FB?: FacebookSdk }).FB;

const requestToken = (
  request: (sdk: FacebookSdk, listener: Listener) => void,
): Promise<string | undefined> =>
  new Promise((resolve) => {
    request(getSdk()!, ({ authResponse }) => {
      resolve(authResponse?.accessToken);
    });
  });

export const facebookSignIn: FacebookSignIn = {
  get isAvailable() {
    return !!getSdk();
  },
  getAccessToken: () =>
    requestToken((sdk, listener) => {
      sdk.getLoginStatus(listener);
    }),
  logIn: () =>
    requestToken((sdk, listener) => {
      sdk.login(listener, { scope: 'public_profile,email' });
    }),
};
