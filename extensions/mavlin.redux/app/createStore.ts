import {
  assertNotEmpty,
  extractFlattenedNamedExports,
  extractNamedExports,
  prioritizeItems,
  priorities,
  setPriority,
  type App,
  type AppMiddleware,
  type AppStore,
  type SliceReducer,
} from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { apiStateMiddleware, enableVorsa, requestMiddleware } from '@mavlin/vorsa-io';
import { applyMiddleware, compose, legacy_createStore, type StoreEnhancer } from 'redux';

/** Runs thunks: an action that is a function is called, and `dispatch` returns its result. */
const thunkMiddleware: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) =>
    typeof action === 'function'
      ? (action as (...args: unknown[]) => unknown)(dispatch, getState)
      : next(action);

const ownMiddleware: readonly AppMiddleware[] = [
  setPriority(thunkMiddleware, priorities.INIT),
  setPriority(requestMiddleware, priorities.NETWORKING),
  setPriority(apiStateMiddleware, priorities.NETWORKING),
];

/** Makes the store from the reducers, middleware and enhancers of all extensions. */
export function createStore(app: App): AppStore {
  const extensions = app.getExtensions();
  const reducers = extractNamedExports(extensions, 'reducer');
  assertNotEmpty(reducers, 'At least one reducer must be available in order to create Redux store');
  // Some extensions without state export an empty object as their reducer.
  const slices = Object.entries(reducers).filter(
    (entry): entry is [string, SliceReducer<unknown>] => typeof entry[1] === 'function',
  );
  const middleware = prioritizeItems([
    ...ownMiddleware,
    ...extractFlattenedNamedExports(extensions, 'middleware'),
  ]);
  const enhancers = extractFlattenedNamedExports(extensions, 'enhancers');
  const enhancer: StoreEnhancer = compose(...enhancers, applyMiddleware(...middleware));

  return legacy_createStore(
    enableVorsa(combineReducers(Object.fromEntries(slices))),
    enhancer,
  ) as unknown as AppStore;
}
