import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';

export interface ConfigurationDocument extends ResourceDocument {
  readonly data: Resource;
  readonly included: readonly Resource[];
}

/**
 * The configuration that the app was built with. Whoever builds the app hands it over before the
 * app starts.
 */
export let configuration: ConfigurationDocument = {
  data: { type: 'mavlin.core.configuration', id: 'none' },
  included: [],
};

export function setConfiguration(document: ConfigurationDocument): void {
  configuration = document;
}
