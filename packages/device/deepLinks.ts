import { Linking } from 'react-native';

/**
 * Calls `listener` with each address through which the running app is opened; returns how to stop
 * that.
 */
export function onDeepLink(listener: (address: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    listener(url);
  });

  return () => {
    subscription.remove();
  };
}
