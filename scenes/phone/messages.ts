import type { Platform } from './device';

/** The data of a push message. */
export interface Message {
  title?: string;
  text?: string;
  [more: string]: string | undefined;
}

let count = 0;

/** The notification that the open app gets for a message. */
export function notificationOf(message: Message, platform: Platform) {
  const isAndroid = platform === 'android';
  const { title = null, text = null } = message;

  return {
    date: Date.now(),
    request: {
      identifier: `message-${(count += 1)}`,
      // On iOS, data from other services than Expo's is in the payload, not in the content.
      content: { title, body: text, data: isAndroid ? message : null },
      trigger: {
        type: 'push',
        ...(isAndroid
          ? { remoteMessage: { data: message } }
          : { payload: { aps: { alert: {} }, ...message } }),
      },
    },
  };
}

/** The event that the app gets when she presses the notification. */
export const pressOn = (notification: ReturnType<typeof notificationOf>) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification,
});

/** The data that the app's background task gets for a message. */
export function taskOf(message: Message, taskName: string, platform: Platform) {
  const isSilent = !message.title || message['silent'] === 'true';
  const notification = isSilent ? null : { title: message.title, body: message.text };

  return {
    data:
      platform === 'android'
        ? { data: { dataString: null, ...message }, messageId: `message-${count}`, notification }
        : { data: message, notification, aps: { 'content-available': 1 } },
    error: null,
    executionInfo: { eventId: String(count), taskName },
  };
}
