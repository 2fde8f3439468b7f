import { openInModal } from 'mavlin.navigation';
import { ext } from '../ext';
import { openOtherApp } from './openOtherApp';
import { isPlainHttp } from './parseUrl';
import { getPageUrl, type PageUrl } from './settings';

/**
 * Opens a web page in a modal. Plain http pages open in the phone's browser, since apps may not
 * show them.
 */
export function openURL(
  url: PageUrl,
  title = '',
  showNavigationToolbar = true,
  requireGeolocationPermission = false,
  webViewProps: Readonly<Record<string, unknown>> = {},
  extraParams: Readonly<Record<string, unknown>> = {},
  { showSharing = true } = {},
): void {
  if (isPlainHttp(getPageUrl(url))) return openOtherApp(getPageUrl(url));

  openInModal(ext(showSharing ? 'WebViewWithShareScreen' : 'WebViewScreen'), {
    url,
    title,
    showNavigationToolbar,
    requireGeolocationPermission,
    webViewProps,
    ...extraParams,
  });
}
