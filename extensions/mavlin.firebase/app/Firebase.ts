import { localNotifications, pushService, type NotificationChannel } from '@mavlin/device';

type Topics = readonly string[];

/** Those for which the push service has not done it. */
async function failuresOf(
  topics: Topics,
  change: (topic: string) => Promise<boolean>,
): Promise<Topics> {
  const hasWorked = await Promise.all(topics.map(change));
  return topics.filter((_topic, index) => !hasWorked[index]);
}

/** What the extensions ask of the phone's notifications. */
export const Firebase = {
  createNotificationChannels: (channels: readonly NotificationChannel[]): Promise<unknown> =>
    Promise.all(channels.map((channel) => localNotifications.createChannel(channel))),
  subscribeToTopic: pushService.subscribe,
  unsubscribeFromTopic: pushService.unsubscribe,
  /** Tells which of the changes have failed. */
  async selectGroups({ added = [], removed = [] }: { added?: Topics; removed?: Topics }) {
    const [notAdded, notRemoved] = await Promise.all([
      failuresOf(added, pushService.subscribe),
      failuresOf(removed, pushService.unsubscribe),
    ]);

    return { added: notAdded, removed: notRemoved };
  },
  scheduleLocalNotification: localNotifications.schedule,
  getScheduledNotifications: localNotifications.getScheduled,
  cancelLocalNotification: localNotifications.cancel,
  clearBadge: localNotifications.clearBadge,
};
