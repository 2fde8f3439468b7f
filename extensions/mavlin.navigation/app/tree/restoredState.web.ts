import { onRestartInPlace } from '@mavlin/device';
import type { InitialState } from '@react-navigation/native';
import { navigationRef } from '../moving/navigationRef';
import type { RouteParams } from '../moving/types';
import { getScrollTop, restoreScrollTop } from './restoreScrollTop.web';

const KEY = 'placeBefore';

/**
 * Removes the parameters that the navigators add themselves: after the reload they add them again.
 * What remains is what the screen was opened with, except for functions, which JSON can't hold.
 */
function withoutAddedParams(params: RouteParams): RouteParams {
  const {
    header: _header,
    isFirstScreen = false,
    params: _params,
    previousRoute: _previousRoute,
    screen: _screen,
    screenId: _screenId,
    screenSettings,
    shortcut,
    ...given
  } = params;

  // Several shortcuts share a screen. Over the app, the navigator adds only the first of them.
  const isOverApp = shortcut && !isFirstScreen && !given['isRootScreen'];
  return isOverApp ? { ...given, screenSettings, shortcut } : given;
}

/** Where the user is in the app. */
interface Place {
  state: InitialState;
  scrolled: number;
}

const serialize = (place: Place): string =>
  JSON.stringify(place, (key, value: unknown) =>
    key === 'params' && value ? withoutAddedParams(value as RouteParams) : value,
  );

/** Reads the saved place and removes it: when the user reloads the page, the app starts at home. */
function takeSavedPlace(): Place | undefined {
  try {
    const place = sessionStorage.getItem(KEY);
    sessionStorage.removeItem(KEY);

    return place ? (JSON.parse(place) as Place) : undefined;
  } catch {
    // The browser may block storage for this page.
    return undefined;
  }
}

const savedPlace = takeSavedPlace();
if (savedPlace?.scrolled) restoreScrollTop(savedPlace.scrolled);

/**
 * The navigation state before the page was reloaded for newer code: a new release, or a change
 * during development.
 */
export const restoredState = savedPlace?.state;

function savePlace(): void {
  try {
    const state = navigationRef.current?.getRootState();
    // Without a state the app is still starting, and the page is already reloaded again.
    const place = state ? { state, scrolled: getScrollTop() } : savedPlace;
    if (place) sessionStorage.setItem(KEY, serialize(place));
  } catch (error) {
    // Must not stop the reload. The app then starts at home.
    console.warn('The place in the app could not be written down.', error);
  }
}

onRestartInPlace(savePlace);
import.meta.hot?.on('vite:beforeFullReload', savePlace);
// After an error in the code Vite reloads the page without the event above.
import.meta.hot?.on('vite:error', savePlace);
