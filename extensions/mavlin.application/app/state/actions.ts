import { loaded } from '@mavlin/vorsa-io';
import { createAction } from '@reduxjs/toolkit';
import { configuration } from '../configuration';
import { ext } from '../ext';
import { CONFIGURATION_SCHEMA, CONFIGURATION_TAG } from './constants';

// These two actions have no payload but fields of their own, so `createAction` can't create them.
export const HIDE_SHORTCUTS = ext('HIDE_SHORTCUTS');
export const SHOW_SHORTCUT = ext('SHOW_SHORTCUT');

export const hideShortcuts = (shortcutIds: readonly string[]) => ({
  type: HIDE_SHORTCUTS,
  shortcutIds,
});

export const showShortcut = (shortcutId: string) => ({ type: SHOW_SHORTCUT, shortcutId });

export const showAllShortcuts = createAction(ext('SHOW_ALL_SHORTCUTS'));

/** Reports that an extension of the init queue is ready. */
export const setQueueTargetComplete = createAction(ext('QUEUE_TARGET_COMPLETED'), (id: string) => ({
  payload: id,
}));

export const restartApp = createAction(ext('RESTART_APP'));

export const QUEUE_TARGET_COMPLETED = setQueueTargetComplete.type;
export const RESTART_APP = restartApp.type;

/** Stores the built-in document as if it had been loaded. */
export const loadLocalConfiguration = () =>
  loaded(configuration, CONFIGURATION_SCHEMA, CONFIGURATION_TAG);
