import { find, update } from '@mavlin/vorsa-io';
import { USER_SCHEMA, type Profile } from '../state';
import { mavlinApi } from './mavlinApi';

/** Deletes the account that is signed in. `logout` must follow. */
export const deleteUser = () => find({
  schema: USER_SCHEMA,
  request: { method: 'POST', endpoint: mavlinApi.buildAuthUrl('users/me/actions/delete-user'), body: { data: { type: USER_SCHEMA } } },
});

export const updateProfile = (profile: Profile & { readonly id: string }) =>
  update(USER_SCHEMA, { type: USER_SCHEMA, ...profile }, { userId: profile.id });
