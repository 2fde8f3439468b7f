import { extractNamedExports, type App, type AppStore } from '@mavlin/core';
import * as redux from 'mavlin.redux';
import { legacy_createStore, combineReducers, type Reducer } from 'redux';
import { extensionTable } from '../app/extensionTable';
import type { Result } from './result';
import { inTurn, time } from './support/inTurn';

const ACTIONS = 20_000;

const dispatching = (dispatch: (action: { type: string }) => unknown) => () =>
  (time(() => {
    for (let i = 0; i < ACTIONS; i++) dispatch({ type: 'unrelated' });
  }) *
    1000) /
  ACTIONS;

/**
 * The cost of an action that no reducer handles, in the app's store and in a plain one with the
 * same reducers.
 */
export default async function unrelatedAction(): Promise<Result[]> {
  let store: AppStore | undefined;
  const app = {
    getExtensions: () => extensionTable,
    setStore: (created: AppStore) => {
      store = created;
    },
  };

  await redux.appWillMount(app as App);

  const slices = Object.entries(extractNamedExports(extensionTable, 'reducer')).filter(
    ([, reducer]) => typeof reducer === 'function',
  );
  const bare = legacy_createStore(
    combineReducers(Object.fromEntries(slices) as Record<string, Reducer>),
  );

  return [
    {
      name: 'an action that concerns nobody',
      ...inTurn(dispatching(store!.dispatch), dispatching(bare.dispatch), { laps: 25 }),
      limit: 1.5,
      unit: 'µs',
    },
  ];
}
