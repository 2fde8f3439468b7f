import type { App } from '@mavlin/core';
import { appInfo, liveUpdater } from '@mavlin/device';
import { resourceRegistry } from '@mavlin/vorsa-io';
import { Alert } from 'react-native';
import { combineReducers, createStore, type UnknownAction } from 'redux';
import { ext } from '../ext';
import { LIVE_UPDATE_STATUS_SCHEMA, reducer } from '../state';
import { syncWithLiveUpdate } from './syncWithLiveUpdate';

Object.assign(appInfo, { version: '5.0.76' });
resourceRegistry.registerResource({
  schema: LIVE_UPDATE_STATUS_SCHEMA,
  request: { endpoint: 'https://cloud.example' },
});

test('in the browser, the user is asked only about versions after the loaded one', async () => {
  jest.replaceProperty(liveUpdater, 'startsWithNewest', true);
  jest.spyOn(liveUpdater, 'downloadUpdatePackage').mockResolvedValue();
  const ask = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const { dispatch, getState } = createStore(combineReducers({ [ext()]: reducer }));

  const checkWhileOffered = async (version: number) => {
    const attributes = {
      iosBinaryVersionName: '5.0.76',
      iosBundleVersionCode: version,
      iosBundleUrl: 'https://updates.example/p',
    };
    const response = { payload: { data: { attributes } } };
    const store = {
      getState,
      dispatch: (action: UnknownAction) =>
        action.type.startsWith(ext()) ? dispatch(action) : Promise.resolve(response),
    };
    await syncWithLiveUpdate({ getStore: () => store } as unknown as App);
  };

  await checkWhileOffered(7);
  await checkWhileOffered(7);
  expect(ask).not.toHaveBeenCalled();

  await checkWhileOffered(8);
  expect(ask).toHaveBeenCalledTimes(1);
});
