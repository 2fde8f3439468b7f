import { applyMiddleware, legacy_createStore } from 'redux';
import type { AppDispatch, AppMiddleware } from '@mavlin/core';
import { permissions } from '@mavlin/device';
import { combineReducers } from '@mavlin/reducers';
import { Alert } from 'react-native';
import { reducer, withAlarmPermission } from '..';

const functions: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) =>
    typeof action === 'function' ? action(dispatch, getState) : next(action);

const newStore = () =>
  legacy_createStore(
    combineReducers({ 'mavlin.permissions': reducer }) as never,
    applyMiddleware(functions as never),
  ) as unknown as { dispatch: AppDispatch };

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const choose = (index: number) => {
  alert.mock.calls.at(-1)?.[2]?.[index]?.onPress?.();
};

const work = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
});

test('the callback runs at once if the phone allows exact alarms, even before the first check', async () => {
  jest.spyOn(permissions, 'canScheduleExactAlarms').mockResolvedValue(true);
  await newStore().dispatch(withAlarmPermission(work));
  expect(work).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();
});

test('otherwise the user is asked until she has decided', async () => {
  jest.spyOn(permissions, 'canScheduleExactAlarms').mockResolvedValue(false);
  const request = jest.spyOn(permissions, 'requestExactAlarms').mockResolvedValue(false);
  const { dispatch } = newStore();
  const [SETTINGS, CANCEL] = [0, 1];

  await dispatch(withAlarmPermission(work));
  choose(SETTINGS); // the user comes back without having changed anything
  await Promise.resolve();
  await dispatch(withAlarmPermission(work));
  expect(alert).toHaveBeenCalledTimes(2);
  expect(request).toHaveBeenCalledTimes(1);

  choose(CANCEL);
  await dispatch(withAlarmPermission(work));
  expect(alert).toHaveBeenCalledTimes(2);
  expect(work).not.toHaveBeenCalled();
});

test('a user who has meanwhile allowed them in the settings is not asked', async () => {
  const check = jest.spyOn(permissions, 'canScheduleExactAlarms').mockResolvedValue(false);
  const { dispatch } = newStore();
  await dispatch(withAlarmPermission(work));
  expect(alert).toHaveBeenCalledTimes(1);

  check.mockResolvedValue(true);
  await dispatch(withAlarmPermission(work));
  expect(alert).toHaveBeenCalledTimes(1);
  expect(work).toHaveBeenCalledTimes(1);
});
