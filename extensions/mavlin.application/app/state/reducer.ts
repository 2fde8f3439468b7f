import { preventStateRehydration, type UnknownAction } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { one, storage } from '@mavlin/vorsa-io';
import { AppInitQueue } from '../services/AppInitQueue';
import type {
  hideShortcuts,
  setQueueTargetComplete,
  showAllShortcuts,
  showShortcut,
} from './actions';
import {
  APPLICATION_SCHEMA,
  CONFIGURATION_SCHEMA,
  CONFIGURATION_TAG,
  EXTENSIONS_SCHEMA,
  HIDE_SHORTCUTS,
  QUEUE_TARGET_COMPLETED,
  SCREENS_SCHEMA,
  SHORTCUTS_SCHEMA,
  SHOW_ALL_SHORTCUTS,
  SHOW_SHORTCUT,
} from './constants';

type Own = ReturnType<
  | typeof hideShortcuts
  | typeof showShortcut
  | typeof showAllShortcuts
  | typeof setQueueTargetComplete
>;

function hiddenShortcuts(state: readonly string[] = [], given: UnknownAction): readonly string[] {
  const action = given as Own;
  switch (action.type) {
    case HIDE_SHORTCUTS:
      return [...new Set([...state, ...action.shortcutIds])];
    case SHOW_SHORTCUT:
      return state.filter((id) => id !== action.shortcutId);
    case SHOW_ALL_SHORTCUTS:
      return state.length ? [] : state;
    default:
      return state;
  }
}

// The queue is read when the store is created: by then every extension has entered it.
function appInitQueue(
  state: Readonly<Record<string, boolean>> = AppInitQueue.formatInitialReducerState(),
  given: UnknownAction,
) {
  const action = given as Own;
  return action.type === QUEUE_TARGET_COMPLETED ? { ...state, [action.payload]: true } : state;
}

/** After a restart the start-up begins anew, whatever was saved. */
export const reducer = preventStateRehydration(
  combineReducers({
    configuration: one(CONFIGURATION_SCHEMA, CONFIGURATION_TAG),
    configurations: storage(CONFIGURATION_SCHEMA),
    applications: storage(APPLICATION_SCHEMA),
    screens: storage(SCREENS_SCHEMA),
    extensions: storage(EXTENSIONS_SCHEMA),
    shortcuts: storage(SHORTCUTS_SCHEMA),
    hiddenShortcuts,
    appInitQueue,
  }),
);

export type ApplicationState = ReturnType<typeof reducer>;

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.application': ApplicationState;
  }
}
