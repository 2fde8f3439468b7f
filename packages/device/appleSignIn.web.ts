import type { AppleSignIn } from './types';

/** Not implemented: for pages Apple has another way to sign in. The button is not shown here. */
export const appleSignIn: AppleSignIn = {
  isAvailable: false,
  request: () => Promise.reject(new Error('Only an iPhone signs in with Apple.')),
  isAuthorized: () => Promise.resolve(false),
};
