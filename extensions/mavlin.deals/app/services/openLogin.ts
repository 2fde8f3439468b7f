import { closeStack, openStack } from 'mavlin.navigation';

const AUTH = 'mavlin.auth';

const close = (): void => {
  closeStack(AUTH);
};

/**
 * Lets the user sign in to the account that she has. `authenticate` would make her a new one
 * without a name.
 */
export const openLogin = (): void => {
  openStack(AUTH, { canGoBack: true, onCancel: close, onLoginSuccess: close });
};
