import { navigateTo } from 'mavlin.navigation';
import { ext } from '../ext';
import type { InboxNotification, ScheduledNotification } from '../state';

/** Opens a message of the inbox. */
export const openNotification = (notification: InboxNotification): void => {
  navigateTo(ext('NotificationDetailsScreen'), { notification });
};

/** Opens a message that an administrator has written. It can be edited until it is sent. */
export const openPushNotification = (notification: ScheduledNotification): void => {
  const screen = notification.active ? 'EditPushNotificationScreen' : 'ViewPushNotificationScreen';
  navigateTo(ext(screen), { notification });
};
