import { restart } from './restart';
import type { PreviewHost } from './types';

/** The page that this one was opened from shows the apps. */
export const previewHost: PreviewHost = {
  dismissPreviewedApp: () => {
    globalThis.history.back();
  },
  reloadPreviewedApp: restart,
};
