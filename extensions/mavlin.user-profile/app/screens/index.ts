import { lazyScreens } from '@mavlin/ui';
import { loginRequired } from 'mavlin.auth';

const late = lazyScreens(
  () => import('./screens'),
  [
    'MyProfileScreen',
    'UserProfileScreen',
    'EditProfileScreen',
    'SubmissionCompletedScreen',
    'LocationSelectScreen',
  ],
);

export const screens = { ...late, MyProfileScreen: loginRequired(late.MyProfileScreen) };
