import type { FacebookSignIn } from './types';

type Listener = (response: {
  readonly authResponse?: { readonly accessToken: string } | null;
}) => void;

interface FacebookSdk {
  login(listener: Listener, options: { scope: string; auth_type: string }): void;
}

/** Facebook's library, if the owner has added it to the page. */
const getSdk = () => (globalThis as { FB?: FacebookSdk }).FB;

export const facebookSignIn: FacebookSignIn = {
  get isAvailable() {
    return !!getSdk();
  },
  logIn: () =>
    new Promise((resolve) => {
      getSdk()!.login(
        ({ authResponse }) => {
          resolve(authResponse?.accessToken);
        },
        // Otherwise Facebook would let whoever is next at this browser into the last one's account.
        { scope: 'public_profile,email', auth_type: 'reauthenticate' },
      );
    }),
};
