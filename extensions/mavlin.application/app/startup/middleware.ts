import {
  I18n,
  priorities,
  SET_NAVIGATION_INITIALIZED,
  setPriority,
  type AppMiddleware,
} from '@mavlin/core';
import { alert, hideSplashScreen, restart, whenIdle } from '@mavlin/device';
import { loadLateScreens } from '@mavlin/ui';
import { LOAD_REQUEST, QUIET, type VorsaAction } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { getAppInitQueueComplete, RESTART_APP } from '../state';

const QUIET_MS = 15_000;
let lastAlert = -Infinity;

/**
 * One alert for a burst of requests that can't be sent; those that come too soon after it are
 * dropped.
 */
function alertNoInternet(): void {
  const now = performance.now();
  if (now - lastAlert < QUIET_MS) return;
  lastAlert = now;
  alert(I18n.t(ext('networkErrorTitle')), I18n.t(ext('networkErrorMessage')));
}

const noInternetMiddleware: AppMiddleware = () => (next) => (action) => {
  const { type, error, meta } = action as Partial<VorsaAction>;
  const isUnsent = type === LOAD_REQUEST && !!error;
  if (isUnsent && !meta?.options?.[QUIET]) alertNoInternet();
  return next(action);
};

const restartAppMiddleware: AppMiddleware = () => (next) => (action) => {
  if ((action as { type?: unknown }).type === RESTART_APP) restart();
  return next(action);
};

const OWN_TIME_MS = 1000;

/**
 * From now on somebody may open another screen: each is loaded in a quiet moment before. What the
 * first one shows goes ahead.
 */
export function openInitialScreen(): void {
  hideSplashScreen();

  setTimeout(() => {
    void loadLateScreens(whenIdle);
  }, OWN_TIME_MS);
}

const navigationInitializedMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    if (
      (action as { type?: unknown }).type === SET_NAVIGATION_INITIALIZED &&
      getAppInitQueueComplete(getState())
    ) {
      openInitialScreen();
    }

    return next(action);
  };

export const middleware = [
  noInternetMiddleware,
  setPriority(restartAppMiddleware, priorities.LAST),
  setPriority(navigationInitializedMiddleware, priorities.INIT),
];
