import { find, loaded } from '@mavlin/vorsa-io';
import { configuration } from '../configuration';
import {
  CONFIGURATION_SCHEMA,
  CONFIGURATION_TAG,
  HIDE_SHORTCUTS,
  QUEUE_TARGET_COMPLETED,
  RESTART_APP,
  SHOW_ALL_SHORTCUTS,
  SHOW_SHORTCUT,
} from './constants';

export const hideShortcuts = (shortcutIds: readonly string[]) => ({
  type: HIDE_SHORTCUTS,
  shortcutIds,
});

export const showShortcut = (shortcutId: string) => ({ type: SHOW_SHORTCUT, shortcutId });
export const showAllShortcuts = () => ({ type: SHOW_ALL_SHORTCUTS });

/** Reports that an extension of the init queue has done its start-up work. */
export const setQueueTargetComplete = (id: string) => ({
  type: QUEUE_TARGET_COMPLETED,
  payload: id,
});

export const restartApp = () => ({ type: RESTART_APP });

export const fetchConfiguration = (appId: string | number) =>
  find(CONFIGURATION_SCHEMA, CONFIGURATION_TAG, { appId });

/** Stores the built-in document as if it had been loaded. */
export const loadLocalConfiguration = () =>
  loaded(configuration, CONFIGURATION_SCHEMA, CONFIGURATION_TAG);
