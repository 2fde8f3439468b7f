import { EditProfileScreen } from './EditProfileScreen';
import { LocationSelectScreen } from './LocationSelectScreen';
import { MyProfileScreen } from './MyProfileScreen';
import { SubmissionCompletedScreen } from './SubmissionCompletedScreen';
import { UserProfileScreen } from './UserProfileScreen';

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.user-profile.MyProfileScreen': {};
  }
}

export const screens = {
  MyProfileScreen,
  UserProfileScreen,
  EditProfileScreen,
  SubmissionCompletedScreen,
  LocationSelectScreen,
};
