import { closeStack, openStack } from 'mavlin.navigation';
import { ext } from '../ext';
import { loginInitialized, type User } from '../state';

/**
 * Opens the login over the app. It closes when the user has signed in, or cancels; only one of the
 * callbacks is called.
 */
export function askToSignIn(onSuccess: (user: User) => unknown, onCancel?: () => void) {
  // She may cancel while the sign-in is still running. `onSuccess` must not follow then.
  let isOver = false;

  const loginSuccessCallback = (user: User) => {
    if (isOver) return undefined;
    isOver = true;
    closeStack(ext());
    return onSuccess(user);
  };

  const onLeave = () => {
    if (isOver) return;
    isOver = true;
    onCancel?.();
  };

  const cancel = () => {
    closeStack(ext());
    onLeave();
  };

  const openAuthFlow = () => {
    openStack(ext(), {
      canGoBack: true,
      onCancel: cancel,
      onLeave,
      onLoginSuccess: loginSuccessCallback,
    });
  };

  return loginInitialized({ openAuthFlow, loginSuccessCallback, onCancel: cancel });
}
