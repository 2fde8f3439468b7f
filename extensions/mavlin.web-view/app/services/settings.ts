import { getRouteParams, type ScreenProps } from '@mavlin/core';
import type { PageSource, WebPageProps } from '@mavlin/device';
import type { Shortcut } from 'mavlin.application';

export type PageAddress = string | PageSource;

export interface WebViewParams {
  url?: PageAddress;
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
  shortcut?: Shortcut;
  screenSettings?: { showShareButton?: boolean; transparentNavHeader?: boolean };
}

/** A shortcut brings its options in its settings; whoever opens a page gives them itself. */
export function getSettings(props: Pick<ScreenProps, 'route'>): WebViewParams {
  const { shortcut, ...params } = getRouteParams<WebViewRouteParams>(props);
  return shortcut ? { ...(shortcut.settings as WebViewParams), title: shortcut.title } : params;
}

export const addressOf = (url: PageAddress | undefined): string => (typeof url === 'object' ? url.uri : (url ?? ''));
