import { restart } from './restart';
import type { PreviewHost } from './types';

/** The list of apps is the page from which this one was opened. */
export const previewHost: PreviewHost = {
  dismissPreviewedApp: () => {
    globalThis.history.back();
  },
  reloadPreviewedApp: restart,
};
