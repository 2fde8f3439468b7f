import {
  getDevicePushTokenAsync,
  subscribeToTopicAsync,
  unsubscribeFromTopicAsync,
} from 'expo-notifications';
import type { PushTopics } from './types';

export const pushTopics: PushTopics = {
  getToken: async () => String((await getDevicePushTokenAsync()).data),
  join: (topic) => subscribeToTopicAsync(topic),
  leave: (topic) => unsubscribeFromTopicAsync(topic),
};
