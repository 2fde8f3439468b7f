import { CreatePushNotificationScreen } from './CreatePushNotificationScreen';
import { EditPushNotificationScreen } from './EditPushNotificationScreen';
import { ManageNotificationPermissionScreen } from './ManageNotificationPermissionScreen';
import { NotificationDailySettingsScreen } from './NotificationDailySettingsScreen';
import { NotificationDetailsScreen } from './NotificationDetailsScreen';
import { NotificationSettingsScreen } from './NotificationSettingsScreen';
import { NotificationsScreen } from './NotificationsScreen';
import { PushGroupsScreen } from './PushGroupsScreen';
import { PushNotificationsScreen } from './PushNotificationsScreen';
import { ReminderSettingsScreen } from './ReminderSettingsScreen';
import { ViewPushNotificationScreen } from './ViewPushNotificationScreen';

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.notification-center.CreatePushNotificationScreen': {};
    'mavlin.notification-center.NotificationDailySettingsScreen': {};
    'mavlin.notification-center.ReminderSettingsScreen': {};
  }
}

export const screens = {
  NotificationsScreen,
  NotificationDetailsScreen,
  NotificationSettingsScreen,
  NotificationDailySettingsScreen,
  ReminderSettingsScreen,
  PushGroupsScreen,
  ManageNotificationPermissionScreen,
  PushNotificationsScreen,
  CreatePushNotificationScreen,
  EditPushNotificationScreen,
  ViewPushNotificationScreen,
};
