import type { AppState, Thunk } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { isRecord } from '@mavlin/values';
import { getCollection, getOne, type FailureAction, type RequestAction } from '@mavlin/vorsa-io';
import { getUser, USER_SCHEMA, type User } from 'mavlin.auth';
import { getCurrentRoute } from 'mavlin.navigation';
import { openOwnProfile, openProfile } from 'mavlin.user-profile';
import { text } from '../texts';
import { showWallFailure } from './failureToasts';
import { loadUser, loadUserWithNick } from './users';

const tellMissing = (): void => {
  Toast.showError({
    title: text('openMentionedUserErrorTitle'),
    message: text('openMentionedUserErrorDescription'),
  });
};

let wanted: RequestAction | undefined;

/** Opens whom a response of the accounts is about: the first one, when there are several. */
const openLoaded =
  (load: ReturnType<typeof loadUser>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const from = getCurrentRoute()?.key;
    wanted = load;
    try {
      const { data } = (await dispatch(load)).payload;
      const [first] = Array.isArray(data) ? data : [data];
      // Who has meanwhile tapped another member means that one; who has gone on to something else
      // is left in peace.
      if (wanted !== load || getCurrentRoute()?.key !== from) return;
      const user = isRecord(first)
        ? getOne<User>(String(first['id']), getState(), USER_SCHEMA)
        : undefined;
      if (user) openProfile(user);
      else tellMissing();
    } catch (failure) {
      // Without a network nobody knows whether there is one.
      if ((failure as FailureAction).payload.status === 404) tellMissing();
      else showWallFailure(failure);
    }
  };

/** `isOwn`: it is the one who is signed in. Settles when nothing more of it is to come. */
export const openProfileForLegacyUser =
  (legacyId: number | undefined, isOwn: boolean): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (isOwn) openOwnProfile();
    else await dispatch(openLoaded(loadUser(`legacyUser:${legacyId}`)));
  };

const getMembers = (state: AppState) =>
  getCollection<User>(Object.keys(state['mavlin.auth'].members), state, USER_SCHEMA);

/** Most members who are named somewhere have been loaded before. */
export const openUserFromMention =
  (nick: string): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    const hasNick = ({ profile }: User) => profile?.nick === nick;
    const own = getUser(state);
    if (own && hasNick(own)) return openOwnProfile();
    const known = getMembers(state).find(hasNick);
    if (known) openProfile(known);
    else void dispatch(openLoaded(loadUserWithNick(nick)));
  };
