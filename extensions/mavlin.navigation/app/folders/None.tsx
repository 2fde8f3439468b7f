import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { getRouteParams, type ScreenProps } from '@mavlin/core';
import { getHiddenShortcuts } from 'mavlin.application';
import { findStartingChild } from '../layouts/startingChild';
import type { RouteParams } from '../moving/types';
import { NoScreens } from '../screens/NoScreens';
import { getVisibleChildren } from '../tree/shortcutScreens';
import { ShortcutStack } from '../tree/ShortcutStack';

/** A folder that isn't shown itself, but opens directly on one of its children. */
export function None({ navigation, route }: ScreenProps) {
  const { shortcut, startingScreen } = getRouteParams<RouteParams & { startingScreen?: string }>({
    route,
  });
  const hidden = useSelector(getHiddenShortcuts);
  const child =
    shortcut && findStartingChild(shortcut, getVisibleChildren(shortcut, hidden), startingScreen);

  // The child brings its own header.
  useLayoutEffect(() => {
    navigation?.setOptions({ headerShown: !child });
  }, [child, navigation]);

  return child ? <ShortcutStack shortcut={child} /> : <NoScreens />;
}
