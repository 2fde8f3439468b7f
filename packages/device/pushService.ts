import {
  addNotificationReceivedListener, addNotificationResponseReceivedListener, getDevicePushTokenAsync, getLastNotificationResponse, registerTaskAsync,
  subscribeToTopicAsync, unsubscribeFromTopicAsync, type Notification, type NotificationTaskPayload,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appState } from './appState';
import { platform } from './platform';
import type { PushMessage, PushService } from './types';

const TASK = 'push-message';

const messageOf = ({ request: { content } }: Notification): PushMessage => ({
  data: (content.data ?? {}) as PushMessage['data'],
  notification: { title: content.title ?? undefined, body: content.body ?? undefined },
});

// Only Android can do it on the phone. For an iPhone the notification service does it, by the token that it has been told.
const onAndroid = (change: (topic: string) => Promise<unknown>) => (topic: string) => { if (platform === 'android') change(topic).catch(console.warn); };

export const pushService: PushService = {
  isAvailable: true,
  onReceived(listener) {
    const subscription = addNotificationReceivedListener((notification) => {
      // The app's own reminders come this way, too.
      if (notification.request.trigger && 'type' in notification.request.trigger && notification.request.trigger.type === 'push') listener(messageOf(notification));
    });
    return () => { subscription.remove(); };
  },
  onOpened(listener) {
    const launch = getLastNotificationResponse();
    if (launch) listener(messageOf(launch.notification));
    const subscription = addNotificationResponseReceivedListener(({ notification }) => {
      if (notification.request.identifier !== launch?.notification.request.identifier) listener(messageOf(notification));
    });
    return () => { subscription.remove(); };
  },
  onReceivedInBackground(listener) {
    defineTask<NotificationTaskPayload>(TASK, ({ data: payload }) => {
      if ('actionIdentifier' in payload || appState() === 'active') return Promise.resolve();
      const { dataString, ...data } = payload.data;
      listener({ data: dataString ? (JSON.parse(dataString) as PushMessage['data']) : (data as PushMessage['data']) });
      return Promise.resolve();
    });
    registerTaskAsync(TASK).catch(console.warn);
  },
  getToken: async () => String((await getDevicePushTokenAsync()).data),
  subscribe: onAndroid(subscribeToTopicAsync),
  unsubscribe: onAndroid(unsubscribeFromTopicAsync),
};
