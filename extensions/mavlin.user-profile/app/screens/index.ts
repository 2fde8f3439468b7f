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

export const screens = { ...lazy, MyProfileScreen: loginRequired(lazy.MyProfileScreen) };
