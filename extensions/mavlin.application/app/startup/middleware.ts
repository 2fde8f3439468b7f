import {
  priorities,
  setNavigationInitialized,
  setPriority,
  type AppMiddleware,
} from '@mavlin/core';
import { hideSplashScreen, restart, whenIdle } from '@mavlin/device';
import { loadLazyScreens } from '@mavlin/ui';
import type { VorsaAction } from '@mavlin/vorsa-io';
import { watchNetwork } from '../services/missingNetwork';
import { getAppInitQueueComplete, restartApp } from '../state';

const noInternetMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    watchNetwork(action as VorsaAction, getState);
    return next(action);
  };

const restartAppMiddleware: AppMiddleware = () => (next) => (action) => {
  if (restartApp.match(action)) restart();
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
    void loadLazyScreens(whenIdle);
  }, OWN_TIME_MS);
}

const navigationInitializedMiddleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    if (setNavigationInitialized.match(action) && getAppInitQueueComplete(getState())) {
      openInitialScreen();
    }

    return next(action);
  };

export const middleware = [
  noInternetMiddleware,
  setPriority(restartAppMiddleware, priorities.LAST),
  setPriority(navigationInitializedMiddleware, priorities.INIT),
];
