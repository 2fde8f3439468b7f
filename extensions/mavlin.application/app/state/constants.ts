import { ext } from '../ext';

export const APPLICATION_SCHEMA = 'mavlin.core.application';
export const CONFIGURATION_SCHEMA = 'mavlin.core.configuration';
export const CONFIGURATION_TAG = 'configuration';
export const EXTENSIONS_SCHEMA = 'mavlin.core.extensions';
export const SCREENS_SCHEMA = 'mavlin.core.screens';
export const SHORTCUTS_SCHEMA = 'mavlin.core.shortcuts';

/** The action in a push message that opens a shortcut. */
export const EXECUTE_SHORTCUT = ext('EXECUTE_SHORTCUT');
