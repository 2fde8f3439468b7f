import { urlOf } from '../../hosts';
import type { Account } from './Account';
import { neighbours } from './neighbours';

/**
 * The accounts that are there from the start. Sign in as anna@example.com with the password
 * "sleepwell".
 */
export const members: readonly Account[] = [
  {
    id: 'anna',
    legacyId: 1,
    email: 'anna@example.com',
    secret: 'BpjgolziMvVYQVTjuiuiz2I5zTjnOKNlmmLDQXNDW/o=',
    profile: {
      appRole: 'user',
      nick: 'anna',
      name: 'Anna Lind',
      firstName: 'Anna',
      lastName: 'Lind',
      image: `${urlOf('media')}/mother.webp`,
      location: 'Uppsala',
    },
  },
  {
    id: 'ida',
    legacyId: 2,
    email: 'ida@example.com',
    // The hash of "nightshift".
    secret: 'JBlvim/utGXHkHdNP4W1OizfhO0eAETEIAhsQxDD9W4=',
    profile: {
      appRole: 'admin',
      nick: 'ida',
      name: 'Ida Berg',
      firstName: 'Ida',
      lastName: 'Berg',
      image: `${urlOf('media')}/call-midwife.webp`,
      description: 'Midwife for twenty years. Awake at night anyway.',
    },
  },
  {
    id: 'mira',
    legacyId: 3,
    email: 'mira@example.com',
    // The hash of "sleepwell".
    secret: 'BpjgolziMvVYQVTjuiuiz2I5zTjnOKNlmmLDQXNDW/o=',
    isPending: true,
    profile: { appRole: 'user', nick: 'mira', name: 'Mira Das' },
  },
  ...neighbours,
];
