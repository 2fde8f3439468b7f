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

/** Shows a member's profile over the whole app. */
export const openProfile = (user: User): void => {
  const params: ProfileParams = { user };
  openInModal(ext('UserProfileScreen'), { ...params });
};

/** Shows the signed-in user her own, which she can change. */
export const openOwnProfile = (): void => {
  openInModal(ext('MyProfileScreen'));
};
