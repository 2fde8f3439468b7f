import { ext } from '../ext';

export const APPLICATION_SCHEMA = 'mavlin.core.application';
export const CONFIGURATION_SCHEMA = 'mavlin.core.configuration';
export const CONFIGURATION_TAG = 'configuration';
export const EXTENSIONS_SCHEMA = 'mavlin.core.extensions';
export const SCREENS_SCHEMA = 'mavlin.core.screens';
export const SHORTCUTS_SCHEMA = 'mavlin.core.shortcuts';

export const HIDE_SHORTCUTS = ext('HIDE_SHORTCUTS');
export const SHOW_SHORTCUT = ext('SHOW_SHORTCUT');
export const SHOW_ALL_SHORTCUTS = ext('SHOW_ALL_SHORTCUTS');
export const QUEUE_TARGET_COMPLETED = ext('QUEUE_TARGET_COMPLETED');
export const RESTART_APP = ext('RESTART_APP');
/** What a push message names as its action when it opens a shortcut. */
export const EXECUTE_SHORTCUT = ext('EXECUTE_SHORTCUT');
