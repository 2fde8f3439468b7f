import type { FacebookSignIn } from './types';

type Listener = (answer: {
  readonly authResponse?: { readonly accessToken: string } | null;
}) => void;

interface FacebookKit {
  getLoginStatus(listener: Listener): void;
  login(listener: Listener, options: { scope: string }): void;
}

/** The page's own Facebook kit, if whoever runs the page has put one there. */
const kit = () => (globalThis as { FB?: FacebookKit }).FB;

const ask = (
  question: (kit: FacebookKit, listener: Listener) => void,
): Promise<string | undefined> =>
  new Promise((resolve) => {
    question(kit()!, ({ authResponse }) => {
      resolve(authResponse?.accessToken);
    });
  });

export const facebookSignIn: FacebookSignIn = {
  get isAvailable() {
    return !!kit();
  },
  getAccessToken: () =>
    ask((facebook, listener) => {
      facebook.getLoginStatus(listener);
    }),
  logIn: () =>
    ask((facebook, listener) => {
      facebook.login(listener, { scope: 'public_profile,email' });
    }),
};
