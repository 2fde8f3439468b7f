import { lazyScreens } from '@mavlin/ui';
import { loginRequired } from 'mavlin.auth';

const lazy = lazyScreens(
  () => import('./screens'),
  [
    'MyProfileScreen',
    'UserProfileScreen',
    'EditProfileScreen',
    'SubmissionCompletedScreen',
    'LocationSelectScreen',
  ],
);

export const screens = {
  ...lazy,
  MyProfileScreen: loginRequired(lazy.MyProfileScreen),
  // Also a user who still waits for approval fills in her profile.
  LocationSelectScreen: loginRequired(lazy.LocationSelectScreen, false),
};
