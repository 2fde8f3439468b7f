import { Linking } from 'react-native';

/**
 * Calls `listener` with each URL that is opened with the running app. Returns a function that stops
 * it.
 */
export function onDeepLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    listener(url);
  });

  return () => {
    subscription.remove();
  };
}
