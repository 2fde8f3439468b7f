import type { AppDispatch } from '@mavlin/core';
import * as location from 'expo-location';
import { Alert, AppState } from 'react-native';
import * as phone from 'react-native-permissions';
import { applyMiddleware, combineReducers, legacy_createStore, type Middleware } from 'redux';
import { reducer } from '../state';
import { locate } from './locate';

// The app stands on Android, where the question can't be asked at will.
jest.mock('@mavlin/core', () => ({ ...jest.requireActual<object>('@mavlin/core'), isIos: false }));
jest.mock('expo-location', () => ({ getCurrentPositionAsync: jest.fn(), Accuracy: {} }));

const withFunctions: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) =>
    typeof action === 'function'
      ? (action as (...given: unknown[]) => unknown)(dispatch, getState)
      : next(action);

const store = legacy_createStore(
  combineReducers({ 'mavlin.cms': reducer }),
  applyMiddleware(withFunctions),
);

const here = { coords: { latitude: 59.3, longitude: 18 } };
const alert = jest.spyOn(Alert, 'alert');

/** What the phone says of the exact place, and of the rough one. */
const place = (exact: string, rough = exact) =>
  ({
    'android.permission.ACCESS_FINE_LOCATION': exact,
    'android.permission.ACCESS_COARSE_LOCATION': rough,
  }) as never;

const press = (button: string) => {
  alert.mockImplementationOnce((_title, _message, buttons) =>
    buttons?.find(({ text }) => text?.endsWith(button))?.onPress?.(),
  );
};

// Whoever goes to the settings comes back.
let tellState: (state: 'active' | 'background') => void;

jest.spyOn(AppState, 'addEventListener').mockImplementation((_change, listener) => {
  tellState = listener as typeof tellState;
  return { remove: () => {} } as never;
});

jest.mocked(phone.openSettings).mockImplementation(async () => {
  tellState('background');
  tellState('active');
});

beforeEach(() => {
  jest.clearAllMocks();

  alert.mockImplementation(() => {
    throw new Error('Nobody expects this alert.');
  });

  jest.mocked(location.getCurrentPositionAsync).mockResolvedValue(here as never);
});

// One story: each step goes on from what the one before has left in the store.
test.each([
  {
    step: 'the first time the user is asked, and her refusal is kept',
    phoneSays: ['denied'],
    answer: 'denied',
    asked: 1,
    found: null,
    kept: { permission: 'denied', secondPrompt: false },
  },
  {
    step: 'the second refusal leads to a question',
    phoneSays: ['denied'],
    pressed: 'cancelLocationPermissions',
    asked: 0,
    found: null,
    kept: { permission: 'denied', secondPrompt: true },
  },
  {
    step: 'later ones lead to nothing',
    phoneSays: ['blocked'],
    asked: 0,
    found: null,
    kept: { permission: 'denied', secondPrompt: true },
  },
  {
    step: 'a phone that can not tell changes nothing',
    phoneSays: ['unavailable'],
    asked: 0,
    found: undefined,
    kept: { permission: 'denied', secondPrompt: true },
  },
  {
    step: 'a permission given meanwhile ends the series',
    phoneSays: ['granted'],
    asked: 0,
    found: here,
    kept: { permission: 'approved', secondPrompt: false },
  },
  {
    step: 'a refusal after it begins a new one',
    phoneSays: ['denied'],
    asked: 0,
    found: null,
    kept: { permission: 'denied', secondPrompt: false },
  },
  {
    step: 'who wants to change it is asked again',
    phoneSays: ['denied', 'granted'],
    pressed: 'androidLocationPermissionEnable',
    alerts: 2,
    answer: 'granted',
    asked: 1,
    found: here,
    kept: { permission: 'approved', secondPrompt: false },
  },
  {
    step: 'she refuses for good',
    phoneSays: ['blocked'],
    asked: 0,
    found: null,
    kept: { permission: 'denied', secondPrompt: false },
  },
  {
    step: 'then the settings can change it',
    phoneSays: ['blocked', 'granted'],
    pressed: 'androidLocationPermissionEnable',
    alerts: 2,
    answer: 'blocked',
    asked: 1,
    found: here,
    kept: { permission: 'approved', secondPrompt: false },
  },
])(
  '$step',
  async ({ phoneSays, answer, pressed, alerts = pressed ? 1 : 0, asked, found, kept }) => {
    for (const status of phoneSays) {
      jest.mocked(phone.checkMultiple).mockResolvedValueOnce(place(status));
    }

    // Asking for a permission looks first whether it is open at all.
    if (answer && !pressed) jest.mocked(phone.checkMultiple).mockResolvedValueOnce(place('denied'));
    if (answer) jest.mocked(phone.requestMultiple).mockResolvedValueOnce(place(answer));
    for (let shown = 0; shown < alerts; shown++) press(pressed!);
    expect(await (store.dispatch as AppDispatch)(locate())).toEqual(found);
    expect(phone.requestMultiple).toHaveBeenCalledTimes(asked);
    expect(alert).toHaveBeenCalledTimes(alerts);
    expect(store.getState()['mavlin.cms'].permissionStatus).toEqual(kept);
  },
);

test('who gives only her rough place is found there', async () => {
  jest.mocked(phone.checkMultiple).mockResolvedValueOnce(place('denied', 'granted'));
  expect(await (store.dispatch as AppDispatch)(locate())).toEqual(here);
});

test('without a signal there is no position, and the permission stays', async () => {
  jest.mocked(phone.checkMultiple).mockResolvedValueOnce(place('granted'));
  jest.mocked(location.getCurrentPositionAsync).mockRejectedValueOnce(new Error('no signal'));
  expect(await (store.dispatch as AppDispatch)(locate())).toBeNull();
  expect(store.getState()['mavlin.cms'].permissionStatus.permission).toBe('approved');
});
