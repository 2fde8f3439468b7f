import { closeStack, openStack } from 'mavlin.navigation';
import { ext } from '../ext';
import { loginInitialized, type User } from '../state';

/** Opens the login over the app. It closes when she has signed in or turns back. */
export function askToSignIn(onSuccess: (user: User) => unknown, onCancel?: () => void) {
  // She may turn back while she is being signed in: what she has given up must not happen after
  // all.
  let hasTurnedBack = false;

  const loginSuccessCallback = (user: User) => {
    if (hasTurnedBack) return undefined;
    closeStack(ext());
    return onSuccess(user);
  };

  const cancel = () => {
    hasTurnedBack = true;
    closeStack(ext());
    onCancel?.();
  };

  const openAuthFlow = () => {
    openStack(ext(), { canGoBack: true, onCancel: cancel, onLoginSuccess: loginSuccessCallback });
  };

  return loginInitialized({ openAuthFlow, loginSuccessCallback, onCancel: cancel });
}
