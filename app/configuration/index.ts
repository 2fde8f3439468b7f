import { extensionTable } from '../extensionTable';
import { createConfiguration } from './createConfiguration';

/**
 * What makes this app: the extensions with their settings, the themes, and the shortcuts through
 * which one moves.
 */
export const configuration = createConfiguration(Object.keys(extensionTable));
