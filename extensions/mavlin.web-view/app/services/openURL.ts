import { openInModal } from 'mavlin.navigation';
import { ext } from '../ext';
import type { PageAddress } from './settings';

/** Shows a page inside the app, over everything else. */
export function openURL(
  url: PageAddress,
  title = '',
  showNavigationToolbar = true,
  requireGeolocationPermission = false,
  webViewProps: Readonly<Record<string, unknown>> = {},
  extraParams: Readonly<Record<string, unknown>> = {},
  { showSharing = true } = {},
): void {
  openInModal(ext(showSharing ? 'WebViewWithShareScreen' : 'WebViewScreen'), {
    url,
    title,
    showNavigationToolbar,
    requireGeolocationPermission,
    webViewProps,
    ...extraParams,
  });
}
