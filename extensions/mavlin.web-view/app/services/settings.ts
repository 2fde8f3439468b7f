import type { PageSource, WebPageProps } from '@mavlin/device';
import type { Shortcut } from 'mavlin.application';

export type PageAddress = string | PageSource;

export interface WebViewParams {
  url?: PageAddress | null;
  title?: string;
  showNavigationToolbar?: boolean;
  requireGeolocationPermission?: boolean;
  webViewProps?: Partial<WebPageProps>;
  /** Sends the user's token with the request for the page. */
  forwardAuthHeader?: boolean;
  headers?: Readonly<Record<string, string>>;
  startInLoadingState?: boolean;
  showScreenTitle?: boolean;
}

export interface WebViewRouteParams extends WebViewParams {
  /** Brings the options in its settings; whoever opens a page without one gives them itself. */
  shortcut?: Shortcut;
  screenSettings?: { showShareButton?: boolean; transparentNavHeader?: boolean };
}

export const addressOf = (url?: PageAddress | null): string =>
  typeof url === 'string' ? url : (url?.uri ?? '');
