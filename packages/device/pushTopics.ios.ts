import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications';
import { TurboModuleRegistry } from 'react-native';
import type { PushTopics } from './types';

/**
 * An iPhone's own token is Apple's. The push service gives one of its own for it, and knows topics
 * by that one. All messages still come through expo-notifications.
 */
async function register() {
  if (!TurboModuleRegistry.get('NativeRNFBTurboMessaging')) {
    throw new Error('This build has no account with the push service.');
  }

  const library = await import('@react-native-firebase/messaging');
  const messaging = library.getMessaging();
  const tellToken = ({ data }: { data: unknown }) =>
    library.setAPNSToken(messaging, String(data), 'unknown');

  await tellToken(await getDevicePushTokenAsync());

  // Apple may give another one while the app runs.
  addPushTokenListener((token) => {
    tellToken(token).catch(console.warn);
  });

  return { library, messaging };
}

let registration: ReturnType<typeof register> | undefined;

/** Without a network it fails, and is tried again the next time. */
async function service() {
  registration ??= register();

  try {
    return await registration;
  } catch (error) {
    registration = undefined;
    throw error;
  }
}

export const pushTopics: PushTopics = {
  async getToken() {
    const { library, messaging } = await service();
    return library.getToken(messaging);
  },
  async join(topic) {
    const { library, messaging } = await service();
    await library.subscribeToTopic(messaging, topic);
  },
  async leave(topic) {
    const { library, messaging } = await service();
    await library.unsubscribeFromTopic(messaging, topic);
  },
};
