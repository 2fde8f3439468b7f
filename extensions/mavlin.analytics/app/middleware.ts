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
/** For those who pass analytics actions on to a service: by then the actions are complete. */
export const ANALYTICS_OUT_MIDDLEWARE_PRIORITY = after(priorities.NAVIGATION);

/** Where in the app something happened, and to which item. */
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
  () => (next) => (action) =>
    next(
      isAnalyticsAction(action)
        ? { ...action, payload: { ...action.payload, ...getApplicationAnalyticsData() } }
        : action,
    ),
  ANALYTICS_MIDDLEWARE_PRIORITY,
);

interface Store {
  getState: () => AppState;
  dispatch: AppDispatch;
}

const listener =
  <A>(isMine: (action: unknown) => action is A) =>
  (callback: (action: A, store: Store) => void): AppMiddleware =>
  (store) =>
  (next) =>
  (action) => {
    try {
      if (isMine(action)) callback(action, store);
    } catch (error) {
      // Whoever counts must not get in the way of what is counted.
      console.error('An analytics service has failed.', error);
    }

    return next(action);
  };

/** Calls back with each screen view, and with each event. */
export const createScreenViewMiddleware = listener<ScreenViewAction>(isScreenViewAction);
export const createEventsMiddleware = listener<EventAction>(isEventAction);
