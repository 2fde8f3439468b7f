import { lazyScreens } from '@mavlin/ui';
import { loginRequired } from 'mavlin.auth';

const lazy = lazyScreens(
  () => import('./screens'),
  [
    'SocialWallScreen',
    'StatusDetailsScreen',
    'CreateStatusScreen',
    'MembersScreen',
    'LikesScreen',
    'SearchScreen',
    'BlockedUsers',
    'NotificationSettingsScreen',
  ],
);

// Names, pictures and towns of the members are for members only. Who likes a post can be read by
// whoever can read the post.
export const screens = {
  ...lazy,
  MembersScreen: loginRequired(lazy.MembersScreen),
  SearchScreen: loginRequired(lazy.SearchScreen),
  NotificationSettingsScreen: loginRequired(lazy.NotificationSettingsScreen),
};
