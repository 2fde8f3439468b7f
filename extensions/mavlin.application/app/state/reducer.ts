import { preventStateRehydration, type UnknownAction } from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { one, storage } from '@mavlin/vorsa-io';
import { AppInitQueue } from '../services/AppInitQueue';
import {
  HIDE_SHORTCUTS,
  setQueueTargetComplete,
  SHOW_SHORTCUT,
  showAllShortcuts,
  type hideShortcuts,
  type showShortcut,
} from './actions';
import {
  APPLICATION_SCHEMA,
  CONFIGURATION_SCHEMA,
  CONFIGURATION_TAG,
  EXTENSIONS_SCHEMA,
  SCREENS_SCHEMA,
  SHORTCUTS_SCHEMA,
} from './constants';

function hiddenShortcuts(state: readonly string[] = [], given: UnknownAction): readonly string[] {
  if (showAllShortcuts.match(given)) return state.length ? [] : state;

  const action = given as ReturnType<typeof hideShortcuts | typeof showShortcut>;
  switch (action.type) {
    case HIDE_SHORTCUTS:
      return [...new Set([...state, ...action.shortcutIds])];
    case SHOW_SHORTCUT:
      return state.filter((id) => id !== action.shortcutId);
    default:
      return state;
  }
}

// The default is read when the store is created. By then every extension is in the queue.
function appInitQueue(
  state: Readonly<Record<string, boolean>> = AppInitQueue.formatInitialReducerState(),
  action: UnknownAction,
) {
  return setQueueTargetComplete.match(action) ? { ...state, [action.payload]: true } : state;
}

/** Never restored from saved state: each start loads the configuration anew. */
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
