import type { AppMiddleware, AppState } from '@mavlin/core';
import type { Shortcut } from '../configuration';
import { hideShortcuts, showAllShortcuts } from '../state/actions';
import { getAllShortcuts } from '../state/selectors';

/**
 * Creates a middleware that hides the shortcuts to a feature that the app doesn't have. It acts on
 * `showAllShortcuts`, which is dispatched for each new user.
 */
export const hideUnavailableShortcuts =
  (isUseless: (shortcut: Shortcut, state: AppState) => boolean): AppMiddleware =>
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const result = next(action);
    if (!showAllShortcuts.match(action)) return result;
    const state = getState();
    const useless = getAllShortcuts(state).filter((shortcut) => isUseless(shortcut, state));
    if (useless.length) dispatch(hideShortcuts(useless.map(({ id }) => id)));
    return result;
  };
