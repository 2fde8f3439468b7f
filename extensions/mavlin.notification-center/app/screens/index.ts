import { lazyScreens } from '@mavlin/ui';
import { loginRequired } from 'mavlin.auth';

export const screens = lazyScreens(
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

for (const screen of [
  screens.PushNotificationsScreen,
  screens.CreatePushNotificationScreen,
  screens.EditPushNotificationScreen,
  screens.ViewPushNotificationScreen,
]) {
  loginRequired(screen);
}
