import {
  after,
  extensionOf,
  priorities,
  setPriority,
  type AppDispatch,
  type AppMiddleware,
  type AppState,
} from '@mavlin/core';
import { getAppId } from 'mavlin.application';
import { getCurrentRoute } from 'mavlin.navigation';
import {
  isAnalyticsAction,
  isEventAction,
  isScreenViewAction,
  type EventAction,
  type Payload,
  type ScreenViewAction,
} from './actions';

export const ANALYTICS_MIDDLEWARE_PRIORITY = priorities.NAVIGATION;
/**
 * The priority for middleware that sends actions to a service: by then their payload is complete.
 */
export const ANALYTICS_OUT_MIDDLEWARE_PRIORITY = after(priorities.NAVIGATION);

/** The current screen, its shortcut and the displayed item. */
function getApplicationAnalyticsData(): Payload {
  const { name, params } = getCurrentRoute() ?? {};
  return {
    appId: String(getAppId()),
    extension: name && extensionOf(name),
    screen: name,
    shortcutId: params?.shortcut?.id,
    previousRouteName: params?.previousRoute?.name,
    ...(params?.['analyticsPayload'] as Payload | undefined),
  };
}

export const injectApplicationDataToAnalyticsAction: AppMiddleware = setPriority(
  () => (next) => (action) => {
    if (!isAnalyticsAction(action)) return next(action);

    const payload = { ...action.payload, ...getApplicationAnalyticsData() };
    return next({ ...action, payload });
  },
  ANALYTICS_MIDDLEWARE_PRIORITY,
);

interface Store {
  getState: () => AppState;
  dispatch: AppDispatch;
}

const createMiddleware =
  <A>(isMatch: (action: unknown) => action is A) =>
  (callback: (action: A, store: Store) => void): AppMiddleware =>
  (store) =>
  (next) =>
  (action) => {
    try {
      if (isMatch(action)) callback(action, store);
    } catch (error) {
      // A failure of analytics must not affect the rest of the app.
      console.error('An analytics service has failed.', error);
    }

    return next(action);
  };

/** Makes a middleware that calls the callback at each screen view. */
export const createScreenViewMiddleware = createMiddleware<ScreenViewAction>(isScreenViewAction);
/** Makes a middleware that calls the callback at each event. */
export const createEventsMiddleware = createMiddleware<EventAction>(isEventAction);
