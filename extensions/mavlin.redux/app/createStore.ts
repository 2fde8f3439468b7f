import {
  assertNotEmpty, extractFlattenedNamedExports, extractNamedExports, prioritizeItems, priorities, setPriority, type App, type AppMiddleware, type AppStore,
} from '@mavlin/core';
import { combineReducers } from '@mavlin/reducers';
import { apiStateMiddleware, enableVorsa, requestMiddleware } from '@mavlin/vorsa-io';
import { applyMiddleware, compose, legacy_createStore, type Reducer, type StoreEnhancer, type UnknownAction } from 'redux';

/** An action may be a function: it is called, and its result is what the dispatch gives. */
const functionMiddleware: AppMiddleware = ({ dispatch, getState }) => (next) => (action) =>
  (typeof action === 'function' ? (action as (...args: unknown[]) => unknown)(dispatch, getState) : next(action));

const ownMiddleware = [
  setPriority(functionMiddleware, priorities.INIT),
  setPriority(requestMiddleware, priorities.NETWORKING),
  setPriority(apiStateMiddleware, priorities.NETWORKING),
];

/** The store, made of what every extension contributes. */
export function createStore(app: App): AppStore {
  const extensions = app.getExtensions();
  const reducers = extractNamedExports(extensions, 'reducer');
  assertNotEmpty(reducers, 'At least one reducer must be available in order to create Redux store');
  // An extension may offer an empty record in place of a reducer: it has no state.
  const slices = Object.fromEntries(Object.entries(reducers).filter(([, reducer]) => typeof reducer === 'function'));
  const root = enableVorsa(combineReducers(slices as Record<string, Reducer<unknown, UnknownAction>>));
  const middleware = prioritizeItems([...ownMiddleware, ...extractFlattenedNamedExports(extensions, 'middleware')]);
  const enhancers = extractFlattenedNamedExports(extensions, 'enhancers') as StoreEnhancer[];
  return legacy_createStore(root, compose(...enhancers, applyMiddleware(...(middleware as AppMiddleware[]))) as StoreEnhancer) as unknown as AppStore;
}
