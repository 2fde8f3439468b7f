import type { User } from 'mavlin.auth';
import { openInModal } from 'mavlin.navigation';
import { ext } from '../ext';

export interface ProfileParams {
  user: User;
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.user-profile.UserProfileScreen': ProfileParams;
  }
}

/** Opens a member's profile as a modal. */
export const openProfile = (user: User): void => {
  const params: ProfileParams = { user };
  openInModal(ext('UserProfileScreen'), { ...params });
};

/** Opens the signed-in user's own profile, which she can change. */
export const openOwnProfile = (): void => {
  openInModal(ext('MyProfileScreen'));
};
