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

/** Notes the type of each action that comes by. */
const spy =
  (log: string[], name: string): AppMiddleware =>
  () =>
  (next) =>
  (action) => {
    log.push(`${name} ${(action as UnknownAction).type}`);
    return next(action);
  };

// The store of a run is never replaced, so this is one story.
test('the store is made of what every extension contributes, and other hooks begin when the saved state is back', async () => {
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

  // A phone may take the app's window away and give it a new one while the app lives on.
  screen.unmount();
  render(<Root />);
  expect(await screen.findByText('Notes: sleep')).toBeTruthy();
  expect(getStore()).toBe(store);
});

test('without any reducer there is no store', () => {
  const app = { getExtensions: () => ({ 'mavlin.redux': {} }), setStore: () => {} };
  return expect(redux.appWillMount(app as never)).rejects.toThrow(
    'At least one reducer must be available in order to create Redux store',
  );
});

test('held actions go on in their order before the one that frees them; requests are never held', () => {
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
