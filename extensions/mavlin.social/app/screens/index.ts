import { lateScreens } from '@mavlin/ui';
import { loginRequired } from 'mavlin.auth';

const late = lateScreens(
  () => import('./screens'),
  [
    'SocialWallScreen',
    'StatusDetailsScreen',
    'CreateStatusScreen',
    'MembersScreen',
    'SearchScreen',
    'BlockedUsers',
    'NotificationSettingsScreen',
  ],
);

export const screens = {
  ...late,
  NotificationSettingsScreen: loginRequired(late.NotificationSettingsScreen),
};
