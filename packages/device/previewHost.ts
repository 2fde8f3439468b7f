import { requireOptionalNativeModule } from 'expo';
import type { PreviewHost } from './types';

// The native module exists only in the app that previews others.
const host = requireOptionalNativeModule<PreviewHost>('Kavrel');
const missing = () => Promise.reject(new Error('This app is not shown in another one.'));

export const previewHost: PreviewHost = host ?? {
  dismissPreviewedApp: missing,
  reloadPreviewedApp: missing,
};
