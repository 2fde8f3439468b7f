import { addNetworkStateListener } from 'expo-network';

/**
 * Calls `listener` each time the internet is back. Phones also report other changes, such as Android
 * those of the signal: without a server, each would lead to another request.
 */
export function onNetworkBack(listener: () => void): void {
  let isBack = false;
  addNetworkStateListener(({ isInternetReachable }) => {
    const wasBack = isBack;
    isBack = !!isInternetReachable;
    if (isBack && !wasBack) listener();
  });
}
