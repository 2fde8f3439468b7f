import { useEffect } from 'react';
import { getRouteParams, type ScreenProps } from '@mavlin/core';
import { NO_SCREENS } from '../constants';
import { replace } from '../moving/operations';
import type { RouteParams } from '../moving/types';

/** Shows nothing itself: one of the shortcut's children takes its place. */
export function None({ navigation, route }: ScreenProps) {
  useEffect(() => {
    const { shortcut, startingScreen } = getRouteParams<RouteParams>({ route });
    const child = shortcut?.children.find(({ id }) => id === startingScreen) ?? shortcut?.children[0];
    const first = child?.screens[0];
    if (child && first) replace(navigation, first.canonicalName, { shortcut: child, screenSettings: first.settings });
    else replace(navigation, NO_SCREENS);
    // It acts once, when it is shown.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return null;
}
