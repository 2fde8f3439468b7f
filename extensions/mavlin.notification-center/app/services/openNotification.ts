import { navigateTo } from 'mavlin.navigation';
import { ext } from '../ext';
import type { InboxNotification, ScheduledNotification } from '../state';

/** A message of the inbox. */
export const openNotification = (notification: InboxNotification): void => {
  navigateTo(ext('NotificationDetailsScreen'), { notification });
};

/** What an administrator has written: it can be changed until it is sent. */
export const openPushNotification = (notification: ScheduledNotification): void => {
  const screen = notification.active ? 'EditPushNotificationScreen' : 'ViewPushNotificationScreen';
  navigateTo(ext(screen), { notification });
};
