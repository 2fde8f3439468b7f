import { getRouteParams, type ScreenProps } from '@mavlin/core';
import type { Shortcut } from 'mavlin.application';
import { memo, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { getShortcutSettings } from '../services/hideShortcuts';
import { getAuthSettings, isRegistered } from '../state';
import { AuthNavigator } from './AuthNavigator';

/** Renders the login in place of a screen that needs a registered user, until there is one. */
export const withLoginRequired = <P extends object>(
  Screen: ComponentType<P>,
  original = Screen,
): ComponentType<P> => {
  const { loginRequired } = original as { loginRequired?: boolean };

  function AuthComponent(props: P) {
    const { shortcut } = getRouteParams<{ shortcut: Shortcut }>(props as ScreenProps);
    const isProtected =
      useSelector(getAuthSettings).allScreensProtected ||
      loginRequired ||
      getShortcutSettings(shortcut)?.protected;
    const isOpen = useSelector(isRegistered) || loginRequired === false || !isProtected;

    return isOpen ? (
      <Screen {...props} />
    ) : (
      <AuthNavigator navigation={(props as ScreenProps).navigation} shortcut={shortcut} />
    );
  }

  return memo(AuthComponent) as unknown as ComponentType<P>;
};
