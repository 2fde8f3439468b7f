import { lateScreens } from '@mavlin/ui';
import { loginRequired } from 'mavlin.auth';

const late = lateScreens(
  () => import('./screens'),
  [
    'NotificationsScreen',
    'NotificationDetailsScreen',
    'NotificationSettingsScreen',
    'NotificationDailySettingsScreen',
    'ReminderSettingsScreen',
    'PushGroupsScreen',
    'ManageNotificationPermissionScreen',
    'PushNotificationsScreen',
    'CreatePushNotificationScreen',
    'EditPushNotificationScreen',
    'ViewPushNotificationScreen',
  ],
);

const {
  PushNotificationsScreen,
  CreatePushNotificationScreen,
  EditPushNotificationScreen,
  ViewPushNotificationScreen,
} = late;

for (const screen of [
  PushNotificationsScreen,
  CreatePushNotificationScreen,
  EditPushNotificationScreen,
  ViewPushNotificationScreen,
]) {
  loginRequired(screen);
}

export const screens = late;
