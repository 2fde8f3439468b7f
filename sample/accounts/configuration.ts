import type { ResourceDocument } from '@mavlin/vorsa-io';
import type { Settings } from 'mavlin.application';
import { withSettings } from '../withSettings';
import { withShortcuts, type Entry } from '../withShortcuts';
import { everyField } from './everyField';

const who = (title: string, mavlinAuth: Settings = {}): Entry => ({
  title,
  canonicalName: 'sample.accounts.WhoScreen',
  icon: 'person.png',
  settings: { mavlinAuth },
});

const shortcuts = withShortcuts({
  title: 'Accounts',
  canonicalName: 'mavlin.navigation.TabBar',
  screens: [{ settings: { showText: true, showIcon: true } }],
  children: [
    who('everybody'),
    who('members', { protected: true }),
    who('midwives', { userGroups: [{ id: 'midwives' }] }),
    { title: 'profile', canonicalName: 'mavlin.user-profile.MyProfileScreen', icon: 'person.png' },
    {
      title: 'log out',
      canonicalName: 'sample.accounts.LogOut',
      icon: 'logout.png',
      screens: [],
      action: 'mavlin.auth.logoutAction',
    },
  ],
});

/**
 * Screens for everybody, for members and for a group of them, whose profiles have one field of each
 * kind. `settings` override those of the accounts, `profile` those of the profiles.
 */
export const createAccountsConfiguration = (
  settings: Settings,
  profile: Settings,
): ResourceDocument =>
  withSettings(withSettings(shortcuts, 'mavlin.auth', settings), 'mavlin.user-profile', {
    profileForm: JSON.stringify(everyField),
    ...profile,
  });
