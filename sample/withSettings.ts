import type { ResourceDocument } from '@mavlin/vorsa-io';
import type { Settings } from 'mavlin.application';

/** The same configuration, with `settings` laid over those of an extension. */
export const withSettings = (
  document: ResourceDocument,
  extensionId: string,
  settings: Settings,
): ResourceDocument => ({
  ...document,
  included: document.included?.map((resource) =>
    resource.id === extensionId
      ? {
          ...resource,
          attributes: {
            settings: { ...(resource.attributes?.['settings'] as Settings), ...settings },
          },
        }
      : resource,
  ),
});
