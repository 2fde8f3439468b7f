import { localNotifications, pushService, type NotificationChannel } from '@mavlin/device';

type Topics = readonly string[];

/** Applies a change to each topic and returns the topics for which it failed. */
async function changeTopics(
  topics: Topics,
  change: (topic: string) => Promise<boolean>,
): Promise<Topics> {
  const succeeded = await Promise.all(topics.map(change));
  return topics.filter((_topic, index) => !succeeded[index]);
}

/** The push service and the phone's own notifications, for other extensions. */
export const Firebase = {
  createNotificationChannels: (channels: readonly NotificationChannel[]): Promise<unknown> =>
    Promise.all(channels.map((channel) => localNotifications.createChannel(channel))),
  subscribeToTopic: pushService.subscribe,
  unsubscribeFromTopic: pushService.unsubscribe,
  /** Subscribes and unsubscribes topics. Resolves with the changes that failed. */
  async selectGroups({ added = [], removed = [] }: { added?: Topics; removed?: Topics }) {
    const [notAdded, notRemoved] = await Promise.all([
      changeTopics(added, pushService.subscribe),
      changeTopics(removed, pushService.unsubscribe),
    ]);

    return { added: notAdded, removed: notRemoved };
  },
  scheduleLocalNotification: localNotifications.schedule,
  getScheduledNotifications: localNotifications.getScheduled,
  cancelLocalNotification: localNotifications.cancel,
  clearBadge: localNotifications.clearBadge,
};
