import type { AppMiddleware, AppState } from '@mavlin/core';
import type { Shortcut } from '../configuration';
import { hideShortcuts, showAllShortcuts } from '../state/actions';
import { getAllShortcuts } from '../state/selectors';

/**
 * Middleware for what an app may come without: nothing leads to screens that could only say so. For
 * each new user all ways are shown first.
 */
export const hideUselessShortcuts =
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
