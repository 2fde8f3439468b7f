import { onRestartInPlace } from '@mavlin/device';
import type { InitialState } from '@react-navigation/native';
import { navigationRef } from '../moving/navigationRef';
import type { RouteParams } from '../moving/types';
import { getScrolled, scrollAgain } from './scrollBefore.web';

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

interface Place {
  state: InitialState;
  scrolled: number;
}

const write = (place: Place): string =>
  JSON.stringify(place, (key, value: unknown) =>
    key === 'params' && value ? withoutOurs(value as RouteParams) : value,
  );

/** Once: whoever loads the page by hand begins at home. */
function read(): Place | undefined {
  try {
    const place = sessionStorage.getItem(KEY);
    sessionStorage.removeItem(KEY);

    return place ? (JSON.parse(place) as Place) : undefined;
  } catch {
    // The browser keeps nothing for this page.
    return undefined;
  }
}

const before = read();
if (before?.scrolled) scrollAgain(before.scrolled);

/** Where she stood when newer code has loaded the page anew: a release, or a change while one works. */
export const placeBefore = before?.state;

function keepPlace(): void {
  try {
    const state = navigationRef.current?.getRootState();
    // The next change may come before the app stands again.
    const place = state ? { state, scrolled: getScrolled() } : before;
    if (place) sessionStorage.setItem(KEY, write(place));
  } catch (error) {
    // The new page waits for this, and can begin at home.
    console.warn('The place in the app could not be written down.', error);
  }
}

onRestartInPlace(keepPlace);
import.meta.hot?.on('vite:beforeFullReload', keepPlace);
// Code with a mistake in it comes as an error, and the page loads anew without a word once it is
// mended.
import.meta.hot?.on('vite:error', keepPlace);
