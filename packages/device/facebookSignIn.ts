import type { FacebookSignIn } from './types';

/** Facebook's login kit belongs here, once the app has an id there. */
export const facebookSignIn: FacebookSignIn = {
  isAvailable: false,
  getAccessToken: () => Promise.resolve(undefined),
  logIn: () => Promise.reject(new Error('Signing in with Facebook is not part of this app.')),
};
