import { AppBuilder, type ExtensionTable } from '@mavlin/core';
import { setConfiguration } from 'mavlin.application';
import { configuration } from './configuration';
import { extensionTable } from './extensionTable';

/** Creates the app's root component. `more` are additional extensions, for samples and tests. */
export function buildApp(more: ExtensionTable = {}) {
  setConfiguration(configuration);
  return new AppBuilder().setExtensions({ ...extensionTable, ...more }).build();
}
