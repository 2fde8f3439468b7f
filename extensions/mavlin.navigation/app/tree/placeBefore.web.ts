import type { InitialState } from '@react-navigation/native';
import { navigationRef } from '../moving/navigationRef';
import type { RouteParams } from '../moving/types';

const KEY = 'placeBefore';

/**
 * Only what the caller has passed on: the navigators give a screen the rest again, as the changed
 * code has it. Callbacks get lost, and screens can do without any parameter.
 */
function withoutOurs(params: RouteParams): RouteParams {
  const {
    header: _header,
    isFirstScreen: _isFirstScreen,
    params: _params,
    previousRoute: _previousRoute,
    screen: _screen,
    screenId: _screenId,
    screenSettings: _screenSettings,
    shortcut: _shortcut,
    ...own
  } = params;

  return own;
}

const write = (place: object): string =>
  JSON.stringify(place, (key, value: unknown) =>
    key === 'params' && value ? withoutOurs(value as RouteParams) : value,
  );

/** Once: whoever loads the page by hand begins at home. */
function read(): InitialState | undefined {
  const place = sessionStorage.getItem(KEY);
  sessionStorage.removeItem(KEY);

  return place ? (JSON.parse(place) as InitialState) : undefined;
}

/**
 * Where she stood who changes the code, when the change has loaded the page anew. Builds have none
 * of it.
 */
export const placeBefore = import.meta.hot && read();

import.meta.hot?.on('vite:beforeFullReload', () => {
  // The next change may come before the app stands again.
  const place = navigationRef.current?.getRootState() ?? placeBefore;

  try {
    if (place) sessionStorage.setItem(KEY, write(place));
  } catch (error) {
    // The new page waits for this, and can begin at home.
    console.warn('The place in the app could not be written down.', error);
  }
});
