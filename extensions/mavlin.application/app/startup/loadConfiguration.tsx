import { I18n, StartError, type App } from '@mavlin/core';
import { loaded, type ResourceDocument } from '@mavlin/vorsa-io';
import { checkConfiguration, configuration } from '../configuration';
import { ext } from '../ext';
import { getAppId } from '../services/appService';
import { isRelease } from '../services/buildFlags';
import { CONFIGURATION_SCHEMA, CONFIGURATION_TAG, fetchConfiguration, isConfigurationLoaded, loadLocalConfiguration } from '../state';
import { ConfigurationMissing } from './ConfigurationMissing';

async function load(app: App): Promise<ResourceDocument> {
  const { dispatch } = app.getStore();
  if (!isRelease()) return (await dispatch(fetchConfiguration(getAppId()))).payload;
  dispatch(loadLocalConfiguration());
  return configuration;
}

/** Puts the configuration into the store: the built-in one in a release, else the app service's. Without it nothing can start. */
export async function loadConfiguration(app: App): Promise<void> {
  try {
    const { document, problems } = checkConfiguration(await load(app), app);
    if (problems.length) {
      console.warn(`The configuration has faults:\n${problems.join('\n')}`);
      app.getStore().dispatch(loaded(document, CONFIGURATION_SCHEMA, CONFIGURATION_TAG));
    }
  } catch (error) {
    console.error('The configuration could not be loaded.', error);
  }
  if (!isConfigurationLoaded(app.getState()))
    throw new StartError(I18n.t(ext('configurationLoadErrorMessage')), (retry) => <ConfigurationMissing onRetry={retry} />);
}
