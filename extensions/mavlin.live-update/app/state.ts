import type { AppState, UnknownAction } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { createAction } from '@reduxjs/toolkit';
import { ext } from './ext';

export const LIVE_UPDATE_STATUS_SCHEMA = ext('apps');

/** Identifies a code package. */
export interface UpdateVersion {
  /** The version of the installed app that the package is for. */
  binaryVersionName?: string;
  version: number;
}

export const setCurrentVersion = createAction(
  ext('SET_CURRENT_UPDATE_VERSION'),
  (version: UpdateVersion) => ({ payload: version }),
);

export const reducer = combineReducers({
  // The code of the installation counts as the first package.
  currentUpdateVersion: (state: UpdateVersion = { version: 1 }, action: UnknownAction) =>
    setCurrentVersion.match(action) ? action.payload : state,
});

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.live-update': ReturnType<typeof reducer>;
  }
}

export const getCurrentVersion = (state: AppState): UpdateVersion =>
  state[ext()].currentUpdateVersion;
