import type { AppDispatch, AppMiddleware, AppState, UnknownAction } from '@mavlin/core';
import { applyLocale } from './services/applyLocale';
import { LOCALE_CHANGED, SET_LOCALE } from './state';

const isOfType = (action: unknown, type: string): action is UnknownAction =>
  (action as UnknownAction).type === type;

/** Texts and dates are in the new language before anything is drawn again. */
export const changeLocaleMiddleware: AppMiddleware = () => (next) => (action) => {
  if (isOfType(action, SET_LOCALE)) applyLocale(action['payload'] as string);
  return next(action);
};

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
    if (isOfType(action, LOCALE_CHANGED)) callback(store, action);
    return next(action);
  };
