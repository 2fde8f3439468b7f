import {
  AndroidImportance,
  cancelScheduledNotificationAsync,
  getAllScheduledNotificationsAsync,
  getNotificationChannelAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  type NotificationTriggerInput,
} from 'expo-notifications';
import { platform } from './platform';
import type { LocalNotification, LocalNotifications, PushMessage } from './types';

// Reminders are shown also while the app is open. A push message is dealt with by the app then.
setNotificationHandler({
  handleNotification: ({ request }) => {
    // What is to be shown at once has no trigger, or none with a type.
    const isOurs =
      !request.trigger || !('type' in request.trigger) || request.trigger.type !== 'push';
    return Promise.resolve({
      shouldShowBanner: isOurs,
      shouldShowList: isOurs,
      shouldPlaySound: isOurs,
      shouldSetBadge: false,
    });
  },
});

function triggerOf({ date, isDaily, channelId }: LocalNotification): NotificationTriggerInput {
  if (!date || (!isDaily && date <= new Date())) return channelId ? { channelId } : null;
  return isDaily
    ? {
        type: SchedulableTriggerInputTypes.DAILY,
        hour: date.getHours(),
        minute: date.getMinutes(),
        channelId,
      }
    : { type: SchedulableTriggerInputTypes.DATE, date, channelId };
}

export const localNotifications: LocalNotifications = {
  async createChannel({ id, name, description, playSound = true, soundName, vibrate = true }) {
    if (platform === 'ios' || (await getNotificationChannelAsync(id))?.name === name) return;
    // One that is there belongs to the user: Android takes nothing but the new name.
    await setNotificationChannelAsync(id, {
      name,
      description,
      importance: AndroidImportance.HIGH,
      sound: playSound ? (soundName ?? 'default') : null,
      enableVibrate: vibrate,
    });
  },
  async schedule(notification) {
    const { id, title, message, soundName, data } = notification;
    // The time comes back with it: a trigger that repeats doesn't tell the first one.
    const content = {
      title,
      body: message,
      sound: soundName ?? true,
      data: { ...data, scheduledFor: notification.date?.toISOString() },
    };
    await scheduleNotificationAsync({ identifier: id, content, trigger: triggerOf(notification) });
  },
  async getScheduled() {
    return (await getAllScheduledNotificationsAsync()).map(({ identifier, content }) => {
      const { scheduledFor, ...data } = (content.data ?? {}) as PushMessage['data'];
      return {
        id: identifier,
        title: content.title ?? '',
        message: content.body ?? '',
        data,
        ...(scheduledFor && { date: new Date(scheduledFor) }),
      };
    });
  },
  cancel: (id) => cancelScheduledNotificationAsync(id),
  // With 0 the phone would also take away the notifications that she has not read yet.
  clearBadge: () => {
    if (platform === 'ios') setBadgeCountAsync(-1).catch(console.warn);
  },
};
