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

interface Header {
  title: string;
  address: string;
  /** Where the page is by now; missing when nobody knows. */
  shownAddress: string | undefined;
  /** It is one of the app's own shortcuts, and no message. */
  isOwn: boolean;
  showScreenTitle?: boolean;
  screenSettings?: WebViewRouteParams['screenSettings'];
}

/**
 * The header over a page, with its title and a button that shares its address. A page without a
 * title could look like one of the app's own, and ask for her password: there it names the host.
 */
export function useWebViewHeader(
  navigation: ScreenProps['navigation'],
  { title, address, shownAddress, isOwn, showScreenTitle, screenSettings = {} }: Header,
): void {
  const { showShareButton, transparentNavHeader } = screenSettings;
  const isHidden = showScreenTitle === false;
  const host = hostName(shownAddress ?? '') || I18n.t(ext('otherPage'));
  const foreignTitle = (!isHidden && title) || host;

  useLayoutEffect(() => {
    const share = ({ tintColor }: HeaderButtonProps) => (
      <HeaderShareButton title={title} url={address} tintColor={tintColor} />
    );

    navigation?.setOptions({
      ...(transparentNavHeader && composeNavigationStyles(['clearWithButtonsBackground'])),
      // The header knows a shortcut's title by itself, in the user's language.
      ...((!isOwn || !title) && { title: foreignTitle }),
      ...(isOwn && isHidden && { headerTitle: () => null }),
      ...(showShareButton && { headerRight: share }),
    });
  }, [
    navigation,
    title,
    address,
    foreignTitle,
    isOwn,
    isHidden,
    showShareButton,
    transparentNavHeader,
  ]);
}
