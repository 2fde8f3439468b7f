import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';

export interface ConfigurationDocument extends ResourceDocument {
  readonly data: Resource;
  readonly included: readonly Resource[];
}

/** The configuration that is built into the app. */
export let configuration: ConfigurationDocument = {
  data: { type: 'mavlin.core.configuration', id: 'none' },
  included: [],
};

/** Must be called before the app starts. */
export function setConfiguration(document: ConfigurationDocument): void {
  configuration = document;
}
