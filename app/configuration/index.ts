import { extensionTable } from '../extensionTable';
import { createConfiguration } from './createConfiguration';

/**
 * The app's configuration: its extensions with their settings, its themes, and the shortcuts that
 * make up its menu.
 */
export const configuration = createConfiguration(Object.keys(extensionTable));
