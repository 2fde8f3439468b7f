import type { Platform } from './device';

/** What the push service sends. */
export interface Message {
  title?: string;
  text?: string;
  [more: string]: string | undefined;
}

let count = 0;

/** The message as a phone hands it to the open app. */
export function notificationOf(message: Message, platform: Platform) {
  const isAndroid = platform === 'android';
  const { title = null, text = null } = message;

  return {
    date: Date.now(),
    request: {
      identifier: `message-${(count += 1)}`,
      // An iPhone keeps beside the content what does not come from Expo's own service.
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

/** What the phone hands to the app when she presses on that notification. */
export const pressOn = (notification: ReturnType<typeof notificationOf>) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification,
});

/** The message as it reaches the app's task, which runs without a window, too. */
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
