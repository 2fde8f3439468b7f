import { useLayoutEffect } from 'react';
import { I18n, type ScreenProps } from '@mavlin/core';
import {
  composeNavigationStyles,
  HeaderShareButton,
  type HeaderButtonProps,
} from 'mavlin.navigation';
import { ext } from '../ext';
import { hostName } from '../services/hostName';
import type { WebViewRouteParams } from '../services/settings';

interface HeaderOptions {
  title: string;
  url: string;
  /** The URL of the page that is shown now; undefined when it is unknown. */
  currentUrl: string | undefined;
  /** Whether the page belongs to one of the app's own shortcuts. */
  isOwn: boolean;
  showScreenTitle?: boolean;
  screenSettings?: WebViewRouteParams['screenSettings'];
}

/**
 * Sets the header of a page: its title and a button that shares its URL. A page without a title
 * gets the name of its host, since it could otherwise pass for one of the app's own and ask for a
 * password.
 */
export function useWebViewHeader(
  navigation: ScreenProps['navigation'],
  { title, url, currentUrl, isOwn, showScreenTitle, screenSettings = {} }: HeaderOptions,
): void {
  const { showShareButton, transparentNavHeader } = screenSettings;
  const isHidden = showScreenTitle === false;
  const host = hostName(currentUrl ?? '') || I18n.t(ext('otherPage'));
  const pageTitle = (!isHidden && title) || host;

  useLayoutEffect(() => {
    const share = ({ tintColor }: HeaderButtonProps) => (
      <HeaderShareButton title={title} url={url} tintColor={tintColor} />
    );

    navigation?.setOptions({
      ...(transparentNavHeader && composeNavigationStyles(['clearWithButtonsBackground'])),
      // The header already shows a shortcut's title, in the user's language.
      ...((!isOwn || !title) && { title: pageTitle }),
      ...(isOwn && isHidden && { headerTitle: () => null }),
      ...(showShareButton && { headerRight: share }),
    });
  }, [navigation, title, url, pageTitle, isOwn, isHidden, showShareButton, transparentNavHeader]);
}
