import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';

/** The built-in configuration document: the app's extensions with their settings, its shortcuts and themes. */
export const configuration: ResourceDocument & { readonly data: Resource; readonly included: readonly Resource[] } = {
  data: { type: 'mavlin.core.configuration', id: 'nuvelle' },
  included: [],
};
