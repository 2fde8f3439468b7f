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

// While the app is open, the phone shows only the app's own reminders. The app handles push
// messages.
setNotificationHandler({
  handleNotification: ({ request }) => {
    // A notification that is shown at once has no trigger, or one without a type.
    const { trigger } = request;
    const isPushMessage = !!trigger && 'type' in trigger && trigger.type === 'push';
    return Promise.resolve({
      shouldShowBanner: !isPushMessage,
      shouldShowList: !isPushMessage,
      shouldPlaySound: !isPushMessage,
      shouldSetBadge: false,
    });
  },
});

function triggerOf({ date, isDaily, channelId }: LocalNotification): NotificationTriggerInput {
  const isDueNow = !date || (!isDaily && date <= new Date());
  if (isDueNow) return channelId ? { channelId } : null;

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
    // Android changes only the name of an existing channel: the other settings are the user's.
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
    // The date is saved in the data for `getScheduled`, since a daily trigger has only the time.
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
  // With 0 an iPhone would also remove the notifications that the user hasn't read yet.
  clearBadge: () => {
    if (platform === 'ios') setBadgeCountAsync(-1).catch(console.warn);
  },
};
