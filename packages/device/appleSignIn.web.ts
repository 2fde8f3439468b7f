import type { AppleSignIn } from './types';

/** Apple offers it to pages too, but in another way than to apps; the button is not shown here. */
export const appleSignIn: AppleSignIn = {
  isAvailable: false,
  request: () => Promise.reject(new Error('Only an iPhone signs in with Apple.')),
  isAuthorized: () => Promise.resolve(false),
};
