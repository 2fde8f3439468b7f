import { closeStack, openStack } from 'mavlin.navigation';
import { ext } from '../ext';
import { loginInitialized, type User } from '../state';

/**
 * Opens the login over the app. It closes when the user has signed in, or cancels; only one of the
 * callbacks is called, unless she opens another tab while she is being registered.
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

  // A registration goes on without the screens: if it succeeds, `onSuccess` still follows.
  const onLeave = () => {
    if (!isOver) onCancel?.();
  };

  const cancel = () => {
    isOver = true;
    closeStack(ext());
    onCancel?.();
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
