import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  dismissNotificationAsync,
  getLastNotificationResponse,
  registerTaskAsync,
  type Notification,
  type NotificationTaskPayload,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appState } from './appState';
import { platform } from './platform';
import { pushTopics } from './pushTopics';
import { storage } from './storage';
import type { PushMessage, PushService } from './types';

const TASK = 'push-message';
const LAUNCH = 'device.launchNotification';

/** What the push service has sent. The app's own reminders come the same way. */
const pushOf = ({ request: { trigger } }: Notification) =>
  trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;

function messageOf(notification: Notification): PushMessage {
  const { title, body, data } = notification.request.content;
  // An iPhone keeps beside the content what does not come from Expo's own service.
  return {
    data: (data ?? pushOf(notification)?.payload ?? {}) as PushMessage['data'],
    notification: { title: title ?? undefined, body: body ?? undefined },
  };
}

const keyOf = ({ date, request: { identifier } }: Notification): string => `${identifier} ${date}`;

/** Android names the notification that has launched the app again after each restart of the app. */
async function isNewLaunch(launch: string): Promise<boolean> {
  const isNew = (await storage.getItem(LAUNCH)) !== launch;
  if (isNew) await storage.setItem(LAUNCH, launch).catch(console.warn);
  return isNew;
}

/**
 * The last one that was pressed while the app ran. The phone names it again to the next window of
 * the same run.
 */
let pressed: string | undefined;

async function hasWorked(change: Promise<unknown>): Promise<boolean> {
  try {
    await change;
    return true;
  } catch (error) {
    console.warn('The push service does not know of a change of topics.', error);
    return false;
  }
}

export const pushService: PushService = {
  isAvailable: true,
  onReceived(listener) {
    const subscription = addNotificationReceivedListener((notification) => {
      if (pushOf(notification)) listener(messageOf(notification));
    });

    return () => {
      subscription.remove();
    };
  },
  onOpened(listener) {
    const launch = getLastNotificationResponse()?.notification;
    const launchKey = launch && keyOf(launch);
    if (launch && launchKey !== pressed) {
      isNewLaunch(keyOf(launch)).then((isNew) => {
        if (isNew) listener(messageOf(launch));
      }, console.warn);
    }

    const subscription = addNotificationResponseReceivedListener(({ notification }) => {
      if (keyOf(notification) === launchKey) return;
      pressed = keyOf(notification);
      listener(messageOf(notification));
    });

    return () => {
      subscription.remove();
    };
  },
  onReceivedInBackground(listener) {
    defineTask<NotificationTaskPayload>(TASK, async ({ data: payload }) => {
      if ('actionIdentifier' in payload) return;
      // The open app hears of it as received, but on an iPhone only of what could be shown.
      const isToldWhenOpen = platform === 'android' || !!payload.notification;
      if (appState() === 'active' && isToldWhenOpen) return;
      const { dataString, ...data } = payload.data;
      // The phone may stop the app as soon as this ends.
      await listener({
        data: dataString
          ? (JSON.parse(dataString) as PushMessage['data'])
          : (data as PushMessage['data']),
      });
      // Android has shown by itself whatever has a title, also what is meant to be silent.
      if (data['silent'] === 'true' && 'messageId' in payload) {
        await dismissNotificationAsync(String(data['tag'] ?? payload.messageId));
      }
    });

    registerTaskAsync(TASK).catch(console.warn);
  },
  getToken: pushTopics.getToken,
  subscribe: (topic) => hasWorked(pushTopics.join(topic)),
  unsubscribe: (topic) => hasWorked(pushTopics.leave(topic)),
};
