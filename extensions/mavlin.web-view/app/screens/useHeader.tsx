import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import {
  composeNavigationStyles,
  HeaderShareButton,
  type HeaderButtonProps,
} from 'mavlin.navigation';
import type { WebViewRouteParams } from '../services/settings';

interface Header {
  title: string;
  address: string;
  isOfShortcut: boolean;
  showScreenTitle?: boolean;
  screenSettings?: WebViewRouteParams['screenSettings'];
}

/** The header over a page, with its title and a button that shares its address. */
export function useHeader(
  navigation: ScreenProps['navigation'],
  { title, address, isOfShortcut, showScreenTitle, screenSettings = {} }: Header,
): void {
  const { showShareButton, transparentNavHeader } = screenSettings;

  useLayoutEffect(() => {
    const share = ({ tintColor }: HeaderButtonProps) => (
      <HeaderShareButton title={title} url={address} tintColor={tintColor} />
    );

    navigation?.setOptions({
      ...(transparentNavHeader && composeNavigationStyles(['clearWithButtonsBackground'])),
      // The header knows a shortcut's title by itself, in the user's language.
      ...(!isOfShortcut && { title }),
      ...(showScreenTitle === false && { headerTitle: () => null }),
      ...(showShareButton && { headerRight: share }),
    });
  }, [
    navigation,
    title,
    address,
    isOfShortcut,
    showScreenTitle,
    showShareButton,
    transparentNavHeader,
  ]);
}
