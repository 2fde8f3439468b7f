import type { AppleSignIn } from './types';

/** Apple's own library belongs here, once the app is registered for it. */
export const appleSignIn: AppleSignIn = {
  isAvailable: false,
  request: () => Promise.reject(new Error('Sign in with Apple is not part of this app.')),
  isAuthorized: () => Promise.resolve(false),
};
