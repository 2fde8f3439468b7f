import {
  before,
  priorities,
  setPriority,
  type AppDispatch,
  type AppMiddleware,
  type AppState,
  type UnknownAction,
} from '@mavlin/core';
import { isRequestAction, REQUEST } from '@mavlin/vorsa-io';
import { isServiceUrl } from 'mavlin.application';
import { applyLocale } from './services/applyLocale';
import { getSelectedLocale, localeChanged, setLocale } from './state';

/** Texts and dates are in the new language before anything is re-rendered. */
export const changeLocaleMiddleware: AppMiddleware = () => (next) => (action) => {
  if (setLocale.match(action)) applyLocale(action.payload);
  return next(action);
};

/**
 * The platform's services learn with each request which language she reads. The phone or browser
 * would name its own, which may be another one.
 */
export const nameLanguageMiddleware: AppMiddleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) => {
      const request = isRequestAction(action) ? action[REQUEST] : null;
      const locale = getSelectedLocale(getState());
      if (request && locale && isServiceUrl(request.endpoint)) {
        request.headers['Accept-Language'] = locale;
      }

      return next(action);
    },
  before(priorities.NETWORKING),
);

interface Store {
  dispatch: AppDispatch;
  getState: () => AppState;
}

/**
 * For extensions that hold content in the old language: `callback` runs when another one has been
 * chosen.
 */
export const createLocaleChangedMiddleware =
  (callback: (store: Store, action: UnknownAction) => unknown): AppMiddleware =>
  (store) =>
  (next) =>
  (action) => {
    if (localeChanged.match(action)) callback(store, action);
    return next(action);
  };
