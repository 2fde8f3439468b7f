import type { AppState, Thunk } from '@mavlin/core';
import {
  clear,
  find,
  next,
  QUIET,
  type RequestAction,
  type ResourceDocument,
  type SuccessAction,
} from '@mavlin/vorsa-io';
import { USER_SCHEMA, type User } from 'mavlin.auth';
import { getUserProfileSchema } from 'mavlin.user-profile';
import { DEFAULT_USER_SEARCH_FILTERS, getBlockedUsersIds, USERS_SEARCH_SCHEMA } from '../state';
import { mavlinApi } from './mavlinApi';

type UsersResponse = SuccessAction<ResourceDocument>;

const findUsers = (
  filter: string,
  values: readonly (string | number)[],
  tag = '',
): RequestAction<UsersResponse> =>
  find(
    {
      schema: USER_SCHEMA,
      request: {
        endpoint: mavlinApi.buildAuthUrl(
          'users',
          `filter[${filter}]=${values.map(encodeURIComponent).join(',')}`,
        ),
      },
    },
    tag,
    {},
    quietFor(tag),
  );

/** Where no list waits for the response, the caller tells of a failure. */
const quietFor = (tag: string) => ({ [QUIET]: !tag });

/** A member by her id, or by "legacyUser:" and her legacy id. */
export const loadUser = (userId: string): RequestAction<UsersResponse> =>
  find(USER_SCHEMA, '', { userId }, quietFor(''));

export const loadUsers = (): RequestAction<UsersResponse> => find(USER_SCHEMA, 'users');

export const loadUserWithNick = (nick: string): RequestAction<UsersResponse> =>
  findUsers('profile.nick', [nick]);

/** An empty filter could mean everybody, so nobody is asked for without a request. */
const findSome =
  (
    filter: string,
    ids: readonly string[],
    tag: string,
  ): Thunk<Promise<UsersResponse | undefined>> =>
  async (dispatch) => {
    if (ids.length) return dispatch(findUsers(filter, ids, tag));
    dispatch(clear(USER_SCHEMA, tag));
    return undefined;
  };

export const loadUsersInGroups = (groupIds: readonly string[]) =>
  findSome('userGroups', groupIds, 'usersInGroups');

export const loadBlockedUsers =
  (): Thunk<Promise<UsersResponse | undefined>> => (dispatch, getState) =>
    dispatch(findSome('legacyId', getBlockedUsersIds(getState()), 'blockedUsers'));

const WITH_WHOLE_NAME: readonly string[] = [...DEFAULT_USER_SEARCH_FILTERS, 'name'];

/**
 * The fields that name a member. A profile form may ask for her whole name at once; who has come
 * with an account of another service has two.
 */
export const getNameFilters = (state: AppState): readonly string[] =>
  getUserProfileSchema(state).some(({ name }) => name === 'name')
    ? WITH_WHOLE_NAME
    : DEFAULT_USER_SEARCH_FILTERS;

/** Where a search for members looks. Of a place its title counts. */
export function mappedQueryFields(
  filterIds: readonly string[],
  state: AppState,
): readonly string[] {
  const places = getUserProfileSchema(state)
    .filter(({ kind }) => kind === 'place')
    .map(({ name }) => name);
  return filterIds.map((id) => `profile.${id}${places.includes(id) ? '.place.title' : ''}`);
}

const searchFor = (text: string, filterIds: readonly string[], state: AppState) => ({
  method: 'POST',
  headers: { 'Content-Type': 'application/vnd.api+json' },
  body: {
    data: {
      type: USERS_SEARCH_SCHEMA,
      attributes: { query: `%${text}%`, queryFields: mappedQueryFields(filterIds, state) },
    },
  },
});

/**
 * Members in whose profile the text occurs. `tag` says which list they fill; with an empty one the
 * caller alone reads the response.
 */
export const searchUsers =
  (
    text: string,
    filterIds: readonly string[],
    query = '',
    tag = 'searchUsers',
  ): Thunk<Promise<UsersResponse | null>> =>
  async (dispatch, getState) =>
    text
      ? dispatch(
          find(
            {
              schema: USER_SCHEMA,
              request: {
                ...searchFor(text, filterIds, getState()),
                endpoint: mavlinApi.buildAuthUrl('users/actions/search', query),
              },
            },
            tag,
            {},
            quietFor(tag),
          ),
        )
      : null;

/** The next page is searched for as the first one was. */
export const searchUsersNextPage =
  (
    text: string,
    filterIds: readonly string[],
    found: readonly User[],
  ): Thunk<Promise<UsersResponse | undefined>> =>
  (dispatch, getState) =>
    dispatch(next<ResourceDocument>(found, true, searchFor(text, filterIds, getState())));
