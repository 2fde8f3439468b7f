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

const PRELOAD_DELAY_MS = 1000;

/**
 * Shows the app. The other screens are loaded later, while the app is idle, so that the first one
 * has the network for itself.
 */
export function openInitialScreen(): void {
  hideSplashScreen();

  setTimeout(() => {
    void loadLazyScreens(whenIdle);
  }, PRELOAD_DELAY_MS);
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
