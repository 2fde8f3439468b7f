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

/** Switches texts and dates to the new language before the state changes, and so before a render. */
export const changeLocaleMiddleware: AppMiddleware = () => (next) => (action) => {
  if (setLocale.match(action)) applyLocale(action.payload);
  return next(action);
};

/**
 * Sends the selected language with each request to the platform's services. The phone or browser
 * would send its own language, which may be another one.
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
 * Calls `callback` when the language has changed, for extensions that have to discard content in the
 * previous language.
 */
export const createLocaleChangedMiddleware =
  (callback: (store: Store, action: UnknownAction) => unknown): AppMiddleware =>
  (store) =>
  (next) =>
  (action) => {
    if (localeChanged.match(action)) callback(store, action);
    return next(action);
  };
