import { act, render, screen } from '@testing-library/react-native';
import {
  AppBuilder,
  priorities,
  setPriority,
  type AppMiddleware,
  type AppState,
  type ExtensionTable,
  type StoreEnhancer,
  type Thunk,
} from '@mavlin/core';
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import type { UnknownAction } from 'redux';
import * as redux from '.';

const { allowActions, blockActions, blockActionsMiddleware, getStore } = redux;

/** Logs the type of each action. */
const spy =
  (log: string[], name: string): AppMiddleware =>
  () =>
  (next) =>
  (action) => {
    log.push(`${name} ${(action as UnknownAction).type}`);
    return next(action);
  };

// A single test, because the store is never replaced while the app runs.
test('the store combines all extensions, and other hooks wait for the saved state', async () => {
  const log: string[] = [];
  const restoring: StoreEnhancer = (create) => (reducer, initial) => {
    const store = create(reducer, initial);
    const restored = new Promise<void>((done) => {
      setTimeout(done, 20);
    }).then(() => {
      log.push('restored');
    });

    return { ...store, restored };
  };

  const Shown = () => (
    <Text>{`Notes: ${useSelector((state: AppState) => (state as never)['x.notes'])}`}</Text>
  );

  const Root = new AppBuilder()
    .setExtensions({
      'x.late': {
        middleware: [setPriority(spy(log, 'late'), priorities.LAST)],
        appWillMount: () => {
          log.push('next hook');
        },
      },
      'x.notes': {
        reducer: (state: string = '', { type, note }: UnknownAction) =>
          type === 'note' ? state + String(note) : state,
        middleware: spy(log, 'usual'),
        render: () => <Shown />,
      },
      'x.theme': { reducer: {} },
      'mavlin.persist': { enhancers: [restoring] },
      'mavlin.redux': redux,
    } as unknown as ExtensionTable)
    .build();

  expect(getStore()).toBeNull();
  render(<Root />);
  expect(await screen.findByText('Notes: ')).toBeTruthy();
  expect(log).toEqual(['restored', 'next hook']);

  const store = getStore()!;
  expect(Object.keys(store.getState())).toEqual(['x.notes']);

  const add =
    (note: string): Thunk<number> =>
    (dispatch, getState) => {
      dispatch({ type: 'note', note });
      return String(Object.values(getState())).length;
    };

  act(() => {
    expect(store.dispatch(add('sleep'))).toBe(5);
  });

  expect(log.slice(2)).toEqual(['usual note', 'late note']);
  expect(await screen.findByText('Notes: sleep')).toBeTruthy();

  // Android may destroy the window of the app and create a new one while the process continues.
  screen.unmount();
  render(<Root />);
  expect(await screen.findByText('Notes: sleep')).toBeTruthy();
  expect(getStore()).toBe(store);
});

test('an app without any reducer throws', () => {
  const app = { getExtensions: () => ({ 'mavlin.redux': {} }), setStore: () => {} };
  return expect(redux.appWillMount(app as never)).rejects.toThrow(
    'At least one reducer must be available in order to create Redux store',
  );
});

test('blocked actions continue in their order before `allowActions`; requests are never blocked', () => {
  const passed: unknown[] = [];
  const dispatch = blockActionsMiddleware(null as never)((action) => {
    passed.push(action);
  });

  const request = { type: 'a request', '@@vorsa_io/REQUEST': null };
  const [first, second, free] = [{ type: 'first' }, { type: 'second' }, allowActions()];
  for (const action of [blockActions(), first, second, request]) dispatch(action);
  expect(passed).toEqual([request]);
  dispatch(free);
  dispatch(first);
  expect(passed).toEqual([request, first, second, free, first]);
});
