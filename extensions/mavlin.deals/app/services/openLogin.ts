import { closeStack, openStack } from 'mavlin.navigation';

const AUTH = 'mavlin.auth';

const close = (): void => {
  closeStack(AUTH);
};

/** Opens the login. `authenticate` would create an anonymous account instead. */
export const openLogin = (): void => {
  openStack(AUTH, { canGoBack: true, onCancel: close, onLoginSuccess: close });
};
