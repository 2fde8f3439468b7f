import { localNotifications, pushService, type NotificationChannel } from '@mavlin/device';

/** What the extensions ask of the phone's notifications. */
export const Firebase = {
  createNotificationChannels: (channels: readonly NotificationChannel[]): Promise<unknown> =>
    Promise.all(channels.map((channel) => localNotifications.createChannel(channel))),
  subscribeToTopic: pushService.subscribe,
  unsubscribeFromTopic: pushService.unsubscribe,
  selectGroups({
    added = [],
    removed = [],
  }: {
    added?: readonly string[];
    removed?: readonly string[];
  }): void {
    added.forEach(pushService.subscribe);
    removed.forEach(pushService.unsubscribe);
  },
  scheduleLocalNotification: localNotifications.schedule,
  getScheduledNotifications: localNotifications.getScheduled,
  cancelLocalNotification: localNotifications.cancel,
  clearBadge: localNotifications.clearBadge,
};
