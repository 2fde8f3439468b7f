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

// Members' names, pictures and towns are for members only. The likes of a post are visible to
// everyone who can read the post.
export const screens = {
  ...lazy,
  MembersScreen: loginRequired(lazy.MembersScreen),
  SearchScreen: loginRequired(lazy.SearchScreen),
  NotificationSettingsScreen: loginRequired(lazy.NotificationSettingsScreen),
};
