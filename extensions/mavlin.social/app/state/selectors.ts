import { isIos, type AppState } from '@mavlin/core';
import { getCollection, getOne } from '@mavlin/vorsa-io';
import { getAllShortcuts, getExtensionSettings, type Shortcut } from 'mavlin.application';
import type { User } from 'mavlin.auth';
import { ext } from '../ext';
import { filterBlockedUsers } from './blockedUsers';
import { RESOURCES_SCHEMA } from './constants';
import type { LikedState, SocialSettings, SocialStatus, Statuses, WallSettings } from './types';

const sliceOf = (state: AppState) => state[ext()];
const authorOf = ({ user }: SocialStatus) => user.id;
const NO_STATUSES: Statuses = [];

/** The whole wall. How it stands (loading, failed) is written on it, as on every list here. */
export const getStatuses = (state: AppState): Statuses => sliceOf(state).statuses;

/** The wall as the one who is signed in wants to see it. */
export const getStatusesForUser = (state: AppState): Statuses =>
  filterBlockedUsers(state, getStatuses(state), authorOf);

export function getWallStatus(state: AppState, id: number): SocialStatus | undefined {
  const isIt = (status: SocialStatus) => status.id === id;
  return getStatuses(state).find(isIt) ?? sliceOf(state).openedStatuses.find(isIt);
}

/** Nothing is written on them as long as nobody has asked for them. */
export const getCommentsForStatus = (state: AppState, statusId: number): Statuses =>
  sliceOf(state).comments[statusId] ?? NO_STATUSES;

export const getFilteredCommentsForStatus = (state: AppState, statusId: number): Statuses =>
  filterBlockedUsers(state, getCommentsForStatus(state, statusId), authorOf);

const withoutBlocked = (state: AppState, users: readonly User[]) =>
  filterBlockedUsers(state, users, ({ legacyId }) => legacyId);

export const getAllUsers = (state: AppState): readonly User[] =>
  getCollection(sliceOf(state).users, state);

export const getUsers = (state: AppState): readonly User[] =>
  withoutBlocked(state, getAllUsers(state));

export const getUsersInGroups = (state: AppState): readonly User[] =>
  withoutBlocked(state, getCollection(sliceOf(state).usersInGroups, state));

export const getSearchUsers = (state: AppState): readonly User[] =>
  withoutBlocked(state, getCollection(sliceOf(state).searchUsers, state));

/** The records of those whom she has blocked. */
export const getBlockedUsersData = (state: AppState): readonly User[] =>
  getCollection(sliceOf(state).allBlockedUsers, state);

export const getUserSettings = (state: AppState): SocialSettings | undefined =>
  getOne(sliceOf(state).userSettings, state);

export const getLikedState = (state: AppState, resourceId: string): LikedState | undefined =>
  getOne<LikedState>(resourceId, state, RESOURCES_SCHEMA);

const canBeLiked = ({ capabilities, settings }: Shortcut): boolean =>
  !!capabilities?.includes(ext('like')) &&
  !!(settings['mavlinSocial'] as { likeEnabled?: boolean } | undefined)?.likeEnabled;

/** Those whose items can be liked. */
export const getShortcutsWithLikeEnabled = (state: AppState): readonly Shortcut[] =>
  getAllShortcuts(state).filter(canBeLiked);

const DEFAULTS: WallSettings = {
  maxStatusLength: 140,
  enablePhotoAttachments: true,
  enableVideoAttachments: true,
  enableGifAttachments: true,
  enableComments: true,
  enableInteractions: true,
  reportUrl: '',
  assetStoreHost: '',
  linkPreviewUrl: '',
};

let lastSettings: { given: object; all: WallSettings } = { given: DEFAULTS, all: DEFAULTS };

/** The same record until the configuration changes. */
export function getWallSettings(state: AppState): WallSettings {
  const given = getExtensionSettings<WallSettings>(state, ext());
  if (given !== lastSettings.given) lastSettings = { given, all: { ...DEFAULTS, ...given } };
  return lastSettings.all;
}

/** Empty where the app has none: then nobody can be offered GIFs. */
export const getGiphyApiKey = (state: AppState): string =>
  getExtensionSettings(state, ext()).services?.self?.apiKeys?.[
    isIos ? 'giphyIosApiKey' : 'giphyAndroidApiKey'
  ] ?? '';
