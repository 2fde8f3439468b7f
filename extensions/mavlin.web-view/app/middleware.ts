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
import { getCurrentRoute, NAVIGATION_ITEM_PRESSED, type RouteParams } from 'mavlin.navigation';
import { ext } from './ext';
import { parseUrl } from './services/parseUrl';
import { addressOf, type PageAddress } from './services/settings';
import {
  getUser,
  OPEN_EXTERNAL_BROWSER,
  SET_RESET_WEB_VIEW_CALLBACK,
  type setWebViewResetCallback,
} from './state';

/** Only a shortcut's own address learns who opens it. */
function withUser(state: AppState, address: string): string {
  const isOwn = getAllShortcuts(state).some(
    ({ settings }) => addressOf(settings['url'] as PageAddress) === address,
  );
  return isOwn ? parseUrl(address, getUser(state)) : address;
}

/** Opens a shortcut's address in the phone's own browser. */
export const openWebViewScreen: AppMiddleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) => {
      const { type, url } = action as UnknownAction & { url?: PageAddress | null };
      if (type !== OPEN_EXTERNAL_BROWSER) return next(action);
      const address = addressOf(url);
      if (address) return openExternal(withUser(getState(), address));
      alert(I18n.t(ext('noUrlErrorTitle')), I18n.t(ext('noUrlErrorMessage')));
      return undefined;
    },
  priorities.NAVIGATION,
);

// Functions can't lie in the state, which is saved as text.
const resetCallbacks = new Map<string, () => void>();

/** A press on the tab of the page in front starts it anew. */
export const resetWebViewMiddleware: AppMiddleware = () => (next) => (given) => {
  const action = given as UnknownAction;
  if (action.type === SET_RESET_WEB_VIEW_CALLBACK) {
    const { shortcutId, onReset } = (action as ReturnType<typeof setWebViewResetCallback>).payload;
    resetCallbacks.set(shortcutId, onReset);
  }

  if (action.type === NAVIGATION_ITEM_PRESSED) {
    const { shortcut } = getRouteParams<RouteParams>({ route: getCurrentRoute() });
    const pressed = (action['payload'] as { id?: string } | undefined)?.id;
    if (pressed && pressed === shortcut?.id) resetCallbacks.get(pressed)?.();
  }

  return next(action);
};
