import type { App } from '@mavlin/core';
import { resourceRegistry } from '@mavlin/vorsa-io';
import { getAppId, getExtensionServiceUrl } from 'mavlin.application';
import { ext } from '../ext';
import { CATEGORIES_SCHEMA } from '../state';

/**
 * Registers the endpoint of the categories, and a default one for all content types that no
 * extension has registered.
 */
export function registerEndpoints(app: App): void {
  const service = getExtensionServiceUrl(app.getState(), ext(), 'cms');
  if (!service) console.error('Core service endpoints not available, could not find CMS endpoint.');
  const config = (schema: string, path: string) => ({
    schema,
    request: {
      endpoint: `${service}/v1/apps/${getAppId()}/${path}/{?query*}`,
      headers: { 'Content-Type': 'application/vnd.api+json' },
    },
  });
  resourceRegistry.registerResource(config(CATEGORIES_SCHEMA, 'categories'));
  resourceRegistry.registerResource((schema: string) => config(schema, `resources/${schema}`));
}
