import {
  getRouteParams,
  I18n,
  priorities,
  setPriority,
  type AppMiddleware,
  type AppState,
  type UnknownAction,
} from '@mavlin/core';
import { alert, openExternal } from '@mavlin/device';
import { getAllShortcuts } from 'mavlin.application';
import { getCurrentRoute, navItemPressed, type RouteParams } from 'mavlin.navigation';
import { ext } from './ext';
import { parseUrl } from './services/parseUrl';
import { getPageUrl, type PageUrl } from './services/settings';
import { getUser, OPEN_EXTERNAL_BROWSER, setWebViewResetCallback } from './state';

/** Only a shortcut's own address learns who opens it. */
function withUser(state: AppState, address: string): string {
  const isOwn = getAllShortcuts(state).some(
    ({ settings }) => getPageUrl(settings['url'] as PageUrl) === address,
  );
  return isOwn ? parseUrl(address, getUser(state)) : address;
}

/** Opens a shortcut's address in the phone's own browser. */
export const openWebViewScreen: AppMiddleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) => {
      const { type, url } = action as UnknownAction & { url?: PageUrl | null };
      if (type !== OPEN_EXTERNAL_BROWSER) return next(action);
      const address = getPageUrl(url);
      if (address) return openExternal(withUser(getState(), address));
      alert(I18n.t(ext('noUrlErrorTitle')), I18n.t(ext('noUrlErrorMessage')));
      return undefined;
    },
  priorities.NAVIGATION,
);

// Functions can't lie in the state, which is saved as text.
const resetCallbacks = new Map<string, () => void>();

/** A press on the tab of the page in front starts it anew. */
export const resetWebViewMiddleware: AppMiddleware = () => (next) => (action) => {
  if (setWebViewResetCallback.match(action)) {
    const { shortcutId, onReset } = action.payload;
    resetCallbacks.set(shortcutId, onReset);
  }

  if (navItemPressed.match(action)) {
    const { shortcut } = getRouteParams<RouteParams>({ route: getCurrentRoute() });
    const { id } = action.payload;
    if (id === shortcut?.id) resetCallbacks.get(id)?.();
  }

  return next(action);
};
